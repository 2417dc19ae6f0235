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
    public void ARestartWarnsFirstAndTearsEveryModuleDownOnceUnderItsFlag()
    {
        var old = Hen.Instance;
        Story.Clear();

        RootModule.Restart();

        Assert.Equal(["hen warned", "hen gone, restarting: True"], Story);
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
        public override void Init() => Story.Add($"egg ready, knows the hen: {Hen.Instance.Live}");
    }

    sealed class Lamp : SceneSingleton<Lamp>;

    sealed class Sun : Singleton<Sun>
    {
        Sun() { }
    }

    sealed class Star : Singleton<Star>;
}
