/*
 * Draws one row of an egg-tree branch, either as a nest with a paper beside it or as a medal on a
 * bough, and holds the pictures and wording the tree's windows share. OnTree and OnBough build the
 * nodes and fill the fields; Init then binds the row to a branch and draws its saved state. After
 * that, UpdateUI can draw a different row of the branch, which the outcome pop-ups use to show a
 * state other than the saved one. TreeLooks turns table rows into sprites, localized strings and
 * ready-made groups of nodes.
 */
namespace ZovGame;

/// <summary>Shows a branch of the egg tree at one of its rows.</summary>
public sealed class TreeRow : Component
{
    /// <summary>
    /// Matched by position with TreeModule.Branches, so a further branch needs a further color
    /// here.
    /// </summary>
    static readonly Color[] Saps = [new(255, 0, 0), new(255, 235, 4), new(0, 255, 0)];
    /// <summary>Pure colors glare on paper; through honey they are those of the lacquers.</summary>
    static readonly Look Honey = Look.Flash(Color.Hex(0xFFBE8C).Fade(0.45f));

    public required Text lv;
    public required Image chaptericon, icon;
    /// <summary>
    /// OnBough leaves desc and bar null, and Init and UpdateUI then skip them; OnTree fills both.
    /// </summary>
    public Text? desc, title;
    public Image? bar;
    public int startID;
    /// <summary>
    /// The bar's height as built, which stands for a Percent of 1.
    /// </summary>
    public float MaxHeight;

    /// <summary>A nest on the tree, and beside it a paper that has room for <paramref name="keys"/> in its upper right corner.</summary>
    public static TreeRow OnTree(Area at, params ReadOnlySpan<Thing?> keys)
    {
        var row = new TreeRow
        {
            chaptericon = Skin.Picture(null, At.Centre(160, 160, y: 50)).Swaying(3, 3.4f),
            icon = Skin.Picture(null, At.TopLeft(56, 56, 86, 84)),
            title = Skin.Label("", 44, At.TopLeft(290, 56, 88, 26), align: 0),
            lv = Skin.Label("", 36, At.TopLeft(200, 52, 150, 86), Hues.Quiet, align: 0),
            desc = Skin.Words("", 30, At.Inset(88, 150, 24, 30), align: 0),
            bar = new Image { Sprite = TreeLooks.Picture("sap"), Look = Honey, Catches = false }
                .On(new Area { AnchorMin = default, AnchorMax = default, Pivot = default, SizeDelta = new(24, 232), Anchored = new(6, 6) }),
        };
        return row.On(at,
            new Node("Nest", At.Left(330, 30), Skin.Glow(At.Centre(340, 340, y: 30), Hues.PaleGold), row.chaptericon,
                Skin.Picture(TreeLooks.Picture("nest"), At.Centre(260, 130, y: -56))),
            Skin.Paper(At.Inset(370, 0, 30),
            [
                new RoundFill { Color = Hues.Trough, Radius = 12, Catches = false }.On(At.BottomLeft(36, 244, 34, 44), row.bar),
                row.title, row.icon, row.lv, row.desc, .. keys,
            ]));
    }

    /// <summary>The bough at the head of a pop-up, with whatever sits in its nest.</summary>
    public static TreeRow OnBough(params ReadOnlySpan<Thing?> inNest)
    {
        var row = new TreeRow
        {
            chaptericon = Skin.Picture(null, At.Centre(160, 160)).Swaying(),
            icon = Skin.Picture(null, At.TopLeft(64, 64, 30, 88)),
            title = Skin.Title("", 44, At.TopLeft(300, 60, 30, 22), align: 0),
            lv = Skin.Title("", 40, At.TopLeft(180, 56, 100, 92), align: 0),
        };
        var medal = new Node("Medal", At.Centre(200, 200, x: 316, y: 104),
            new RoundFill { Color = Hues.Cream, Radius = 100, Line = 6, Catches = false }, row.chaptericon)
        { Scale = new(0.76f, 0.76f, 1) };
        return row.On(At.Top(400, 0, 48), TreeLooks.Bough(At.Fill(), [medal, row.title, row.icon, row.lv, .. inNest]));
    }

    /// <summary>
    /// Call it once for each built row. It takes the bar's present height as the full one, and
    /// UpdateUI changes that height, so a second call would measure an already scaled bar.
    /// </summary>
    public void Init(int startID)
    {
        this.startID = startID;
        if (bar != null)
        {
            MaxHeight = bar.Node.Area!.SizeDelta.Y;
            // startID must be one of TreeModule.Branches; for another value IndexOf gives -1 and
            // the lookup throws.
            bar.Color = Saps[TreeModule.Branches.ToList().IndexOf(startID)];
        }
        title?.Value = TreeData.Get(startID).Name;
        // This draws the saved row. A window that tells of another row calls UpdateUI again
        // afterwards.
        UpdateUI(DataModule.treeData[startID]);
    }

    public void UpdateUI(int treeID)
    {
        var row = TreeData.Get(treeID);
        // Localized here because Say translates only its key, not the values it puts in.
        string now = LocalModule.Local(TreeLooks.Gift(row));
        // A top row shows its own gift alone, since its NextID leads to no row; the others add the
        // gift of the next row.
        desc?.Value = TreeModule.IsTop(row)
            ? now
            : TreeLooks.Say("{0}\n_next_level:\n{1}", now, LocalModule.Local(TreeLooks.Gift(TreeData.Get(row.NextID))));
        TreeLooks.Show(row, chaptericon, icon, lv);
        // The height is scaled from MaxHeight and not from the current size, so repeated updates
        // do not add up: with 232 as the full height, a Percent of 0.5 gives 116 each time.
        if (bar?.Node.Area is { } sap) sap.SizeDelta = sap.SizeDelta with { Y = row.Percent * MaxHeight };
    }
}

/// <summary>The pictures and words that the egg tree's windows share.</summary>
static class TreeLooks
{
    public static Sprite? Picture(string name) => Art.Picture("Images/eggtree/" + name);

    /// <summary>
    /// The localized text is itself the format string, so each translation may use only
    /// placeholders that have a value here; string.Format throws on a higher index.
    /// </summary>
    public static string Say(string key, params object[] values) => string.Format(LocalModule.Numbers, LocalModule.Local(key), values);

    public static string Gift(TreeData row) => BuffData.Get(row.BuffID).Desc;

    /// <summary>
    /// The eggs are not capped at the need: 12 eggs for a row that needs 10 read 12/10.
    /// </summary>
    public static string Stake(int treeID, int eggs) => $"{eggs}/{(int)TreeData.Get(treeID).NeedEgg}";

    /// <summary>
    /// Passes the bare share from 0 to 1, which leaves the percent format to the localized text.
    /// </summary>
    public static string Chance(int treeID, int eggs) => Say("success_rate:{0}", TreeModule.GetPercentage(treeID, eggs));

    /// <summary>
    /// desc is left out by TreeRow.UpdateUI, which writes a longer text of its own.
    /// </summary>
    public static void Show(TreeData row, Image chapter, Image icon, Text lv, Text? desc = null)
    {
        chapter.SetPicture(row.ChapterIcon);
        icon.Sprite = Art.Picture(row.Icon);
        lv.Value = Say("Lv{0}", (int)row.Level1);
        desc?.Value = Gift(row);
    }

    /// <summary>One row of a branch on a well, about 330 high.</summary>
    public static Node Step(Area at, out Image chapter, out Image icon, out Text lv, out Text desc) => Skin.Well(at,
        chapter = Skin.Picture(null, At.Spot(Anchor.Top, 160, 160, x: -84, y: -100)).Swaying(3),
        icon = Skin.Picture(null, At.Spot(Anchor.Top, 60, 60, x: 80, y: -66)),
        lv = Skin.Label("", 44, At.Spot(Anchor.Top, 160, 56, x: 80, y: -136)),
        desc = Skin.Words("", 32, At.Inset(18, 186, 18, 14)));

    public static Node Arrow() => Skin.Icon("arrow_right", At.Centre(60, 60)).Node;

    /// <summary>
    /// The order of the children matters: the backdrop comes first and the nest last, which puts
    /// the guests between them.
    /// </summary>
    public static Node Bough(Area at, params ReadOnlySpan<Thing?> inNest) => new(nameof(Bough),
    [
        at, new Mask { Radius = 28 }, new Image { Sprite = Picture("bough"), Catches = false }.On(At.Fill()), .. inNest,
        Skin.Picture(Picture("nest"), At.Centre(300, 150, y: -108)),
    ]);

    public static Node Clutch() => new(nameof(Clutch), At.Centre(0, 0, y: -36),
        Skin.Icon("egg_rare", At.Centre(130, 130, x: -74, y: -10)).Swaying(7, 1.7f),
        Skin.Icon("egg_gold", At.Centre(130, 130, x: 74, y: -10)).Swaying(7, 2.3f),
        Skin.Icon("egg", At.Centre(160, 160)).Swaying(5, 1.3f));

    public static Image Chick() => Skin.Picture(Picture("chick"), At.Centre(220, 240, y: 14)).Swaying(6, 0.9f);

    /// <summary>The egg has gone over the edge of the nest.</summary>
    public static Image Tumble() => Skin.Picture(Picture("tumble"), At.Centre(220, 170, x: -250, y: -110));

    /// <summary>The key to the bin, with the number of eggs in it.</summary>
    public static Button BinKey(Area at, out Text count)
    {
        // count starts blank and is not kept up to date here; the window that asks for the key has
        // to write the number, as TreeUpGradeFrame.UpdateUI does.
        var key = Skin.Key(Lacquer.Sky, at, Skin.Picture(Picture("nest"), At.Left(110, 18)),
            Skin.OnLacquer("ui_eggtree_nest", 32, Lacquer.Sky).On(At.Inset(130, 8, 16, 66)),
            count = Skin.OnLacquer("", 40, Lacquer.Sky).On(At.Inset(130, 50, 16, 20)));
        key.Press = OpenBin;
        return key;
    }

    /// <summary>
    /// Reads the bin at the moment of the press, so the answer does not depend on the number last
    /// written on the key.
    /// </summary>
    static void OpenBin()
    {
        if (DataModule.CollectEgg < 1) ZovFrame.ShowTips("TIPS", "tips_bin_no_egg");
        else ZovFrame.ShowFrame(FrameEnum.CollectFrame);
    }
}
