using KastFramework;

namespace Client.Tests;

public sealed class ModuleTests : AppTest
{
    static readonly List<string> Story = [];

    public ModuleTests() => Story.Clear();

    [Fact]
    public void ModulesThatAskForEachOtherAreEachMadeOnce()
    {
        var hen = Hen.Instance;

        Assert.Same(hen, Hen.Instance);
        Assert.Equal(["egg ready, knows the hen: True", "hen ready"], Story);
        Assert.EndsWith("RootModule/Hen", hen.Node.Path);
    }

    [Fact]
    public void AModuleThatWasDestroyedIsMadeAnew()
    {
        var old = Hen.Instance;
        old.Node.DestroyNow();

        Assert.NotSame(old, Hen.Instance);
        Assert.Equal(2, Story.Count(line => line == "hen ready"));
    }

    [Fact]
    public void ARestartWarnsFirstThenEndsTheSceneAndThenEachModuleOnceAndNoneIsMadeMeanwhile()
    {
        var old = Hen.Instance;
        Add<Fox>();
        Story.Clear();

        RootModule.Restart();
        Assert.Equal(["hen warned"], Story);
        game.Frame();

        Assert.Equal(["hen warned", "fox gone, hen there: True", "hen gone, restarting: True", "egg gone, same hen: True"], Story);
        Assert.True(RootModule.restartflag);
        Assert.NotSame(old, Hen.Instance);
        Assert.False(RootModule.restartflag);
        Story.Clear();
        NoticeTool.Broadcast(NoticeEnum.BatteryGiftUpdateCancel);
        Assert.Equal(["hen warned"], Story);
    }

    [Fact]
    public void ModulesOutliveASceneAndALeftoverRootDoesNotOutliveTheRegistry()
    {
        RootModule.DestroyInstance();
        var leftover = new Node("RootModule") { Parent = Stage.Scene };
        var hen = Hen.Instance;
        Assert.False(leftover.Exists());

        Stage.Assets.Add("yard", () => new Node("yard"));
        Stage.Open("yard");
        game.Frame();

        Assert.Same(hen, Hen.Instance);
    }

    [Fact]
    public void ASceneSingletonIsFoundBeforeItIsMadeAndAMadeOneOutlivesARestart()
    {
        var placed = Add<Lamp>();
        Assert.Same(placed, Lamp.Instance);

        placed.Remove();
        var made = Lamp.Instance;
        RootModule.Restart();

        Assert.Same(placed.Node, made.Node);
        Assert.Same(made, Lamp.Instance);
    }

    [Fact]
    public void ASingletonNeedsAPrivateConstructor()
    {
        Assert.Same(Sun.Instance, Sun.Instance);
        Assert.Equal("Non-public ctor() not found!", Assert.Throws<InvalidOperationException>(() => Star.Instance).Message);
    }

    sealed class Hen : Module<Hen>
    {
        public override void Init()
        {
            _ = Egg.Instance;
            Story.Add("hen ready");
        }

        protected override void WhenEnabled() => this.Listen(NoticeEnum.BatteryGiftUpdateCancel, () => Story.Add("hen warned"));
        protected override void WhenDestroyed() => Story.Add($"hen gone, restarting: {RootModule.restartflag}");
    }

    sealed class Egg : Module<Egg>
    {
        Hen hen = null!;

        public override void Init()
        {
            hen = Hen.Instance;
            Story.Add($"egg ready, knows the hen: {hen.Live}");
        }

        protected override void WhenDestroyed() => Story.Add($"egg gone, same hen: {Hen.Instance == hen}");
    }

    sealed class Fox : Component
    {
        protected override void WhenDestroyed() => Story.Add($"fox gone, hen there: {Hen.Instance.Live}");
    }

    sealed class Lamp : SceneSingleton<Lamp>;

    sealed class Sun : Singleton<Sun>
    {
        Sun() { }
    }

    sealed class Star : Singleton<Star>;
}
