namespace ZovGame;

// The booth, the season's guest beside it, and the keys below.
public sealed partial class LuckyDrawFrame
{
    const float BoothX = 100, GuestHeight = 330;

    /// <summary>Each guest is the great prize of his season.</summary>
    static readonly (string Season, string Guest)[] Guests =
        [("winter", "gudrun"), ("spring", "melis"), ("summer", "ribbert"), ("autumn", "quip")];

    static readonly Clip Beckoning = new("buttonSpin_idle", 1.2f,
        static (key, share) => key.Parent!.Scale = new(new Vector2(1 + 0.04f * Eases.Hump(share)), 1), loop: true);

    public required Node BlockParent, BoxParent, dailyTag, DisCount, SeasonHeroParent, Hand, Confetti;
    public required Bar ProgressBar;
    public required Button BtnClose, BtnSpin, BtnSpinMulti, BtnSkip, TestBtn, TestBtn2;
    public required Text ActiveDuration, SpinPrice, Spin5Price, CurSpinTime, SpinOneTitle, Saving;
    public required Image SpinCostIcon, SeasonImg, SeasonBgImg;
    public required ClipPlayer FreeButtonAnim;
    public required ItemDraw[] Blocks;

    public static void Register(Assets assets)
    {
        foreach (var (season, guest) in Guests)
            assets.Add("Prefabs/ui/luckydraw/" + season, () => Skin.Figure(guest, At.Centre(300, GuestHeight)).Node);
    }

    protected override Node Tree()
    {
        SeasonBgImg = new Image().On(At.Fill());
        BtnClose = Skin.BackKey();
        BtnSkip = Skin.Key("ui_wheel_skip", Lacquer.Sky, At.Spot(Anchor.Bottom, 560, 130, x: BoothX, y: 104));
        TestBtn = TestKey("0", y: 200);
        TestBtn2 = TestKey("+50", y: 290);
        return new(nameof(LuckyDrawFrame), this, At.Fill(), new Node("Shade", At.Fill(), new Group(), SeasonBgImg),
            FrameClips.Panel(new Node("Frame", At.Centre(1080, 1920),
                Booth(),
                Skin.Glow(At.Spot(Anchor.Top, 300, 70, x: -412, y: -1418), Lacquer.Ink.Fade(0.5f)),
                SeasonHeroParent = new("SeasonHeroParent", At.Spot(Anchor.Top, 0, 0, x: -412, y: -1424 + GuestHeight / 2)),
                Skin.Aside(At.TopLeft(680, 100, 344, 1306), new Pop { Delay = 0.4f },
                    Skin.Words("ui_wheel_quip", 32, At.Inset(28, 8, 28, 8))),
                Rewards(), SingleKey(), MultiKey(), BtnSkip, BtnClose, TestBtn, TestBtn2)));
    }

    static Button TestKey(string label, float y)
    {
        var key = Skin.Key(label, Lacquer.Plum, At.TopLeft(130, 76, 16, y), size: 30);
        key.Node.Active = false;
        return key;
    }

    static Node Tag(Text words, float x) => new("Tag", At.Spot(Anchor.TopRight, 0, 46, x: x, y: 12),
        new Plate { Lacquer = Lacquer.Coral, Radius = 20, Lip = 4, Shadow = false, Catches = false },
        new Stack { Across = true, Fits = true, Padding = new(18, 0, 18, 0) }, words.On(At.Centre(0, 40), new TextFit { Most = 260 }));

    static Text PriceText() => Skin.Title("", 38, At.Centre(0, 50));

    Node Booth()
    {
        Blocks = [.. Enumerable.Range(0, RunningLight.STEP_TOTAL).Select(ItemDraw.Make)];
        return new("Booth", At.Spot(Anchor.Top, 880, 1280, x: BoothX, y: -800),
            new Image { Sprite = Art.Picture("Fair/booth"), Catches = false },
            new Node("Sign", At.Spot(Anchor.Top, 0, 0, y: -82), SeasonImg = Skin.Picture(null, At.Centre(540, 170)))
            { Scale = new(1.23f, 1.23f, 1) },
            Skin.Title("ui_wheel_title", 44, At.Spot(Anchor.Top, 304, 70, y: -80)),
            new Plate { Lacquer = Lacquer.Plum, Radius = 22, Lip = 5, Gloss = false }.On(At.Spot(Anchor.Top, 460, 58, y: -184),
                ActiveDuration = Skin.Label("", 30, At.Inset(20, 0, 20, 5), Hues.Cream)),
            new Node("Board", At.Spot(Anchor.Top, 0, 0, y: -700),
                Skin.Picture(Art.Picture("Fair/disc"), At.Centre(440, 440)),
                Hand = Skin.Picture(Art.Picture("Fair/hand"), At.Centre(400, 400)).Node,
                BlockParent = new("BlockParent", [At.Centre(0, 0), .. Blocks]),
                Confetti = Celebration.Confetti(At.Centre(0, 0))));
    }

    Node Rewards() => Skin.Glass(At.Top(238, 1450, 24),
        CurSpinTime = Skin.Title("", 72, At.TopLeft(200, 90, 20, 26)),
        Skin.Words("ui_wheel_count", 28, At.TopLeft(200, 110, 20, 112), Hues.Cream),
        BoxParent = new("BoxParent", At.TopRight(780, 112, 26, 24), new Stack { Across = true, Align = 0.5f, Gap = 17 },
            Template.Make<ItemDrawAccumulation>()),
        ProgressBar = Skin.Bar(Lacquer.Sun, At.BottomRight(772, 28, 30, 22)));

    Node SingleKey()
    {
        BtnSpin = Skin.Key(Lacquer.Sun, At.Fill(), FreeButtonAnim = new() { Clips = [Beckoning] },
            new Node("Words", At.Inset(20, 13, 20, 23), new Stack { Align = 0.5f, Gap = 0 },
                SpinOneTitle = Skin.OnLacquer("", 46, Lacquer.Sun).On(At.Top(58)),
                Skin.Row(At.Top(50), 8, SpinCostIcon = Skin.Icon("diamond", At.Centre(48, 48)), SpinPrice = PriceText())),
            dailyTag = Tag(Skin.OnLacquer("ui_wheel_daily", 28, Lacquer.Coral), x: -130));
        SpinPrice.Node.Add<TextFit>();
        return new("Single", At.BottomLeft(400, 144, 214, 34), BtnSpin);
    }

    Node MultiKey() => new("Multi", At.BottomRight(400, 144, 36, 34), BtnSpinMulti = Skin.Key(Lacquer.Sky, At.Fill(),
        Skin.OnLacquer("ui_wheel_five", 46, Lacquer.Sky).On(At.Top(58, 13, 20)),
        Skin.Amount("diamond", Spin5Price = PriceText(), At.Top(50, 71)),
        DisCount = Tag(Saving = Skin.OnLacquer("", 28, Lacquer.Coral), x: -56)));
}
