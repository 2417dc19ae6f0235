namespace ZovGame;

/// <summary>A scene that begins the login and goes straight on to the test scene.</summary>
[Template("test_loader")]
public sealed class DataLoader : Component
{
    public Text? text;

    protected override Node Tree() => new("test_loader", this);

    protected override void WhenCreated()
    {
        LoginProcessModule.Instance.StartLoginProcess();
        Run(OpenTestScene());
    }

    IEnumerator<Wait> OpenTestScene()
    {
        yield return Wait.FrameEnd;
        Stage.Open("test");
    }
}

/// <summary>The developers' playground: two keys that change the document, and a sprite from a sheet.</summary>
[Template("test")]
public sealed class TestScene : Component
{
    public required Button[] buttons;

    protected override Node Tree()
    {
        buttons = [Skin.Key("Cheat a little", Lacquer.Sky, At.Centre(560, 124)),
            Skin.Key("Level a hero", Lacquer.Sun, At.Centre(560, 124, y: -160))];
        var picture = Skin.Picture(null, At.Centre(480, 480, y: 380));
        picture.Node.Add(new TestSprite { image = picture });
        return new("test", this, new Node("Canvas", new Canvas(), new ZovCanvusSettings(),
            Wall.Night.On(At.Fill()), Skin.Paper(At.Centre(800, 1000, y: 190)), picture, buttons[0], buttons[1]));
    }

    protected override void WhenCreated()
    {
        buttons[0].Clicked += () =>
        {
            Log.Debug("作弊一下");
            EventModule.Instance.InOneUpload(() => CoreDataModule.Instance.Set("diamond", 9999));
        };
        buttons[1].Clicked += () =>
        {
            Log.Debug("升级英雄");
            HeroActions.LevelUp(1, 1);
        };
    }
}

/// <summary>An empty window that tells the log of its life.</summary>
[Template("Prefabs/ui/TestFrame")]
public sealed class TestFrame : Popup
{
    protected override Node Tree() => Frame("Test Window", Mascot.Herald());

    public override void Init(object[] objects) => Log.Debug("初始化");

    public override void OnAfterAnimation(FrameAniType aniType) => Log.Debug("完成动作类型" + aniType);
}

/// <summary>Logs a long sample text.</summary>
public sealed class Test : Component
{
    const int Heroes = 103;

    public float timer, startTime;

    protected override void WhenCreated()
    {
        var records = Enumerable.Range(1, Heroes).Select(id => $$"""
            "{{id}}":{"id":{{id}},"creatureid":6001,"lv":1,"star":1}
            """);
        Log.Debug("{" + string.Join(',', records) + "}");
    }
}

/// <summary>A place to hang a trial on a key.</summary>
public sealed class TestFight : Component
{
    public required Button[] button;

    protected override void WhenCreated() => button[0].Clicked += () => { };
}

/// <summary>Shows one sprite of a sheet.</summary>
public sealed class TestSprite : Component
{
    public required Image image;

    readonly Dictionary<string, Sprite> dict = [];

    protected override void WhenStarted() => image.Sprite = LoadSprite("Ase/juese_animation", "juese_animation_0");

    public Sprite LoadSprite(string sheet, string name)
    {
        if (!dict.ContainsKey(name))
            foreach (var sprite in Stage.Assets.Sprites(sheet)) dict[sprite.Name] = sprite;
        return dict[name];
    }
}

/// <summary>A target for a code patch, which shows that patching works by logging something else.</summary>
public class WexelTest : Component
{
    public void Testfunc() => Log.Debug("Before");
}

/// <summary>The same, and it says where a patch has to lie.</summary>
public sealed class WexelHotUpdateTest : WexelTest
{
    protected override void WhenStarted() => Log.Debug(Stage.Device.DataFolder);
}

/// <summary>An empty place for trials with the tables.</summary>
public sealed class WexelDataTableTest : Component;

/// <summary>A fade under another name.</summary>
public sealed class HTTPHelper : ZovFade;
