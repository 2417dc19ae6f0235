/*
 * Builds and fills the panel that describes one piece of equipment: picture on the bench, level
 * and power, name and quality, wearers and effect lines. Tree makes the nodes empty, and Init
 * fills them for one piece, storing id and real before it calls ShowLevel, which reads both. After
 * that ShowLevel can run alone to change the level, as the upgrade notice and EquipUpgradeFrame
 * make it do. The static builders and fillers, from Stand to Introduce, keep no state, so
 * EquipUpgradeNextFrame uses them too for its comparison of two levels.
 */
namespace ZovGame;

/// <summary>What the owned and not-owned flags of a piece's panel say.</summary>
public enum OwnedMark { None, Owned, NotOwned }

/// <summary>One piece on the workbench, and below it all that there is to say about it.</summary>
public sealed class EquipDetailUI : Component
{
    const float Piece = 216, WearerGap = 18, WearersWidth = 600;

    /// <summary>The colors that mark a line as on or off are too light for a well.</summary>
    static readonly Look Deeper = Look.Flash(Lacquer.Ink.Fade(0.2f));

    public required Workbench Bench;
    public required Text NameText, QualityText, LvText, DescText, CEtext;
    public required Image EquipIcon, IconBg, WearerIcon;
    public required Node UseIconParent, OwnedFlag, NotOwnedFlag;
    /// <summary>Says that nobody gets the piece at the level of this preview.</summary>
    public required Node Later;

    public int id { get; private set; }
    /// <summary>False for a preview.</summary>
    public bool real { get; private set; }

    static EquipModule Equip => EquipModule.Instance;

    protected override Node Tree()
    {
        Bench = Workbench.Make(At.Top(Workbench.Height, 0, 44), Stand(out IconBg, out EquipIcon, x: 0), x: 0,
            LvText = Skin.Title("", 64, At.Spot(Anchor.Bottom, 140, 70, x: Piece / 2 - 50, y: Workbench.Surface + 32)),
            Later = Skin.Title("ui_belongings_later", 28, At.Spot(Anchor.Bottom, 250, 40, x: -286, y: 46)).Node,
            Skin.Pill(At.Spot(Anchor.Bottom, 300, 60, y: 46),
                Skin.Amount("fight", CEtext = Skin.Label("", 38, At.Centre(0, 56), Hues.PaleGold), At.Fill())),
            OwnedFlag = Flag("plum", "is_owned"),
            NotOwnedFlag = Flag("coral", "not_owned"));
        var belongsTo = Skin.Label("ui_belongings_of", 30, At.Centre(0, 44), Hues.Quiet);
        belongsTo.Node.Add(new TextFit { Most = 230 });
        return new(nameof(EquipDetailUI), this, At.Top(0), new Stack { Fits = true, Gap = 18 }, Bench,
            Heading(out NameText, out QualityText),
            UseIconParent = Skin.Row(At.Top(92, 0, 44), WearerGap, belongsTo,
                Slot.Cameo(At.Centre(84, 84), radius: 22, WearerIcon = Skin.Picture(null, At.Fill(-2)))),
            Effects(out DescText));
    }

    /// <summary>
    /// The notice carries the id of the piece and then its new level. A preview ignores it, because
    /// the level it shows is not the player's own. Until Init has run, real is false, so nothing
    /// happens then either.
    /// </summary>
    protected override void WhenEnabled() => this.Listen(NoticeEnum.EQUIP_UPGRADED, upgrade =>
    {
        if (real && (int)upgrade[0] == id) ShowLevel((int)upgrade[1]);
    });

    /// <summary>The square of a piece, standing on the bench.</summary>
    public static Node Stand(out Image ground, out Image picture, float x)
    {
        var slot = Slot.Of(ground = Slot.Ground(), picture = Slot.Picture(0.72f, 1));
        // Raising the centre by half the height, 108 of 216, puts the lower edge of the square on
        // the bench's surface instead of its middle.
        return new("Piece", At.Centre(Piece, Piece, x: x, y: Piece / 2), slot, slot.Body);
    }

    public static Node Heading(out Text name, out Text quality) =>
        new("Heading", At.Top(108, 0, 44), name = Skin.Label("", 54, At.Top(68)), quality = Skin.Label("", 34, At.Bottom(42)));

    public static Node Effects(out Text lines)
    {
        lines = Skin.Words("", 32, At.Top(32, 0, 32), align: 0);
        lines.Node.Add<TextFit>();
        lines.Look = Deeper;
        return Skin.Well(At.Top(0, 0, 44), new Stack { Fits = true, Padding = new(Top: 22, Bottom: 22) }, lines);
    }

    public static void Draw(EquipData piece, Image ground, Image picture)
    {
        picture.SetHeroIcon(piece.Icon);
        ground.SetHeroIcon(Equip.GetBgByQuality(piece.Quality));
    }

    public static void Introduce(EquipData piece, Text name, Text quality)
    {
        name.Value = piece.Name;
        quality.Value = Equip.GetDescByQuality(piece.Quality);
        quality.Color = Equip.GetTitleColorByQuality(piece.Quality);
    }

    public void Init(int id, bool real, int lv, OwnedMark flag = OwnedMark.None)
    {
        this.id = id;
        this.real = real;
        var piece = EquipData.Get(id);
        Introduce(piece, NameText, QualityText);
        Draw(piece, IconBg, EquipIcon);
        ShowLevel(lv);
        // Empty paths go first, because ShowWearers works out the portrait width from the length
        // of this array.
        ShowWearers([.. CreatureGroupData.Get(piece.CreatureGroupID).IconArray.Where(path => path != "")]);
        // Both ribbons hang in the same place, so at most one may be active. None hides both.
        OwnedFlag.Active = flag == OwnedMark.Owned;
        NotOwnedFlag.Active = flag == OwnedMark.NotOwned;
    }

    /// <summary>
    /// Level 0 is written as "+0", but its power and effects are looked up for level 1, so +0 and
    /// +1 show the same figures.
    /// </summary>
    public void ShowLevel(int lv)
    {
        LvText.Value = $"+{lv}";
        Later.Active = !real && lv > 1;
        CEtext.Value = $"{Equip.GetCENum(id, Math.Max(lv, 1))}";
        DescText.Value = Equip.GetDesc(id, Math.Max(lv, 1), real, showsuit: true).TrimEnd();
    }

    /// <summary>From what is above it to what is below.</summary>
    public static Node ArrowDown(Area at) =>
        new("Arrow", at, new Node("Turned", At.Fill(), Skin.Icon("arrow_right", At.Fill())) { Angle = -90 });

    static Node Flag(string color, string key) =>
        Skin.Ribbon(color, At.TopRight(296, 64, 14, 22), Skin.Title(key, 30, At.Inset(28, 0, 28, 6)));

    /// <summary>
    /// The cameo from Tree serves as the pattern: it is resized, copied once per portrait and then
    /// hidden. Copies are only added here, so a panel expects a single call.
    /// </summary>
    void ShowWearers(string[] portraits)
    {
        var cameo = WearerIcon.Node.Parent!.Parent!;
        // Portraits shrink only when the row gets crowded. Five give 600 / 5 - 18 = 102, so the 84
        // stays, while eight give 75 - 18 = 57. With none, the float division gives infinity and
        // the 84 stays as well.
        cameo.Area!.Size = new(Math.Min(cameo.Area.Width, WearersWidth / portraits.Length - WearerGap));
        foreach (string portrait in portraits) cameo.Copy(UseIconParent).GetBelow<Image>()!.SetHeroIcon(portrait);
        // Hidden last, since the copies are taken from it while it is active and nobody switches
        // them on afterwards.
        cameo.Active = false;
    }
}
