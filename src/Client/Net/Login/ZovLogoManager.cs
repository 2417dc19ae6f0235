namespace ZovGame;

/// <summary>One logo and its times, in real seconds.</summary>
public sealed record LogoStruct(ZovFade animation, float start_delay, float fadein, float dur, float fadeout);

/// <summary>The first scene, and the one after every restart. It starts the login and shows the logos while that runs.</summary>
[Template("logo")]
public sealed class ZovLogoManager : Component
{
    /// <summary>A slow window lets so many frames go by for one picture.</summary>
    const int FramesForAPicture = 4;

    /// <summary>Nodes that start an outside service when they are switched on. This build's scene has none of them.</summary>
    static readonly string[] Bootstraps = ["Attribution", "SecondAttribution", "CrashReports", "Advertising"];
    static readonly Node?[] found = new Node?[Bootstraps.Length];

    public required LogoStruct[] logos;

    /// <summary>The guide has kept something: this player has seen the logos, and wants to go on.</summary>
    static bool ComesBack => StorageModule.HasStruct(StorageKey.LogicDict);

    protected override Node Tree()
    {
        var mark = new ZovFade().On(At.Fill(), Template.Make<LogoMark>());
        logos = [new(mark, start_delay: 0, fadein: 0.2f, dur: 1.45f, fadeout: 0.25f)];
        return new("logo", this, new Node("Canvas", new Canvas(), new ZovCanvusSettings(),
            new Node("Night", At.Fill(), new RoundFill { Color = Hues.Night }), mark, StillMark()));
    }

    protected override void WhenCreated()
    {
        Log.DebugEnabled = false;
        if (found.All(node => node.Exists())) return;
        for (int i = 0; i < found.Length; i++)
        {
            found[i] = Node.Children.LastOrDefault(node => node.Name == Bootstraps[i]) ?? found[i];
            found[i].OrNull()?.Active = true;
        }
    }

    protected override void WhenStarted()
    {
        ThinkingModule.Instance.InitSDK();
        CheckGameSettings();
        LoginProcessModule.Instance.StartLoginProcess();
        foreach (var logo in logos) logo.animation.Fade(0, 0);
        Stage.Speaker.Patient = true;
        AudioModule.Instance.Sound_Custom("bgm_login");
        Run(ShowLogos());
    }

    /// <summary>For whoever comes back: the first picture stands until the main scene is built and its pictures are read.</summary>
    public static Node? StillMark()
    {
        if (!ComesBack) return null;
        var mark = Template.Make<LogoMark>();
        mark.Still = true;
        return mark.Node;
    }

    void CheckGameSettings()
    {
        if (Stage.Assets.Find<GameSettingScript>(GameSettingScript.Path) is { } settings)
        {
            StringConfig.VERSION_CODE = $"{settings.VersionCodeInBuild}";
            SDK_Configs.GM = settings.GM;
        }
        StorageModule.InitStorage();
    }

    IEnumerator<Wait> ShowLogos()
    {
        foreach (var logo in ComesBack ? [] : logos)
        {
            yield return Wait.RealSeconds(logo.start_delay);
            logo.animation.Fade(logo.fadein, 1);
            yield return Wait.RealSeconds(logo.fadein + logo.dur);
            logo.animation.Fade(logo.fadeout, 0);
            yield return Wait.RealSeconds(logo.fadeout);
        }
        if (ComesBack)
        {
            var mark = LogoMark.Picture("coin").Sheet;
            yield return Wait.Until(() => !mark.Underway);
            yield return Wait.Frames(FramesForAPicture);
        }
        yield return Wait.FrameEnd;
        Stage.Open("scene_new");
    }
}
