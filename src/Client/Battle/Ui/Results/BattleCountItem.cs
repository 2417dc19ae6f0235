/*
 * Lays out a result row with three columns for damage dealt, damage taken and healing, and fills
 * it from a hero's counts. Make builds it with IconNode switched off, and Init switches that on,
 * sets the face and scales each bar against the best value. Headings uses the same column
 * measures, so the titles stand above their figures. Face and ShowFace are shared with
 * BattleCountBossItem.
 */
namespace ZovGame;

/// <summary>What one hero dealt, took and healed, each beside the best of the band.</summary>
public sealed class BattleCountItem : Component
{
    /// <summary>
    /// Columns start at 128 + column * 250, so at 128, 378 and 628; the width of 226 leaves 24
    /// between them. Figure, Gauge and Heading all reckon with these, so a change moves them
    /// together.
    /// </summary>
    const float Height = 100, FirstColumn = 128, ColumnWidth = 226, ColumnStep = 250;

    public required Node IconNode;
    public required Image Icon;
    public required Text CauseDamText, GetDamText, HealText;
    public required Bar CauseDamSlider, GetDamSlider, HealSlider;

    public static BattleCountItem Make()
    {
        var face = Face(out var icon);
        var row = new BattleCountItem
        {
            IconNode = Skin.Well(At.Fill(), face),
            Icon = icon,
            CauseDamText = Figure(0),
            GetDamText = Figure(1),
            HealText = Figure(2),
            CauseDamSlider = Gauge(0, Lacquer.Coral),
            GetDamSlider = Gauge(1, Lacquer.Sky),
            HealSlider = Gauge(2, Lacquer.Leaf),
        };
        // The parts go under IconNode, so that switching this one node hides or shows the whole
        // content.
        Component[] parts = [row.CauseDamText, row.GetDamText, row.HealText, row.CauseDamSlider, row.GetDamSlider, row.HealSlider];
        foreach (var part in parts)
            part.Node.Parent = row.IconNode;
        row.IconNode.Name = nameof(IconNode);
        row.IconNode.Active = false;
        return row.On(At.Top(Height), row.IconNode);

        static Text Figure(int column) =>
            Skin.Label("", 34, At.TopLeft(ColumnWidth, 44, x: FirstColumn + column * ColumnStep, y: 10), align: 0);
        static Bar Gauge(int column, Lacquer lacquer) =>
            Skin.Gauge(lacquer, At.BottomLeft(ColumnWidth, 22, x: FirstColumn + column * ColumnStep, y: 18));
    }

    /// <summary>The row above the heroes', which names the three columns.</summary>
    public static Node Headings()
    {
        return new(nameof(Headings), At.Top(52), Heading(0, "attack", "ui_damage"),
            Heading(1, "defence", "ui_result_taken"), Heading(2, "health", "ui_healing"));

        static Node Heading(int column, string icon, string key) => new(key, At.Left(ColumnWidth + 16, FirstColumn + column * ColumnStep),
            Skin.Icon(icon, At.Left(46)),
            Skin.Label(key, 30, At.Inset(left: 54), align: 0));
    }

    /// <summary>A hero's face at the left end of a row.</summary>
    public static Node Face(out Image icon)
    {
        // Scale is 84 / 150 = 0.56, applied to the "Fit" node so that the icon's own size stays
        // free for ShowFace to set.
        const float Shown = 84, Scale = Shown / 150;
        icon = Slot.Part(At.Centre(0, 0));
        return new(nameof(Face), At.Spot(Anchor.Left, Shown, Shown, x: 58),
            new RoundFill { Color = Lacquer.Sky.Face, Radius = 17, Line = 4, Catches = false },
            new Node("Fit", At.Centre(0, 0), icon) { Scale = new(Scale, Scale, 1) });
    }

    /// <summary>
    /// The native size is set first and then cut to 0.85 of it. Without that first step, a second
    /// call on the same icon would shrink it further.
    /// </summary>
    public static void ShowFace(Image icon, int creatureId)
    {
        icon.SetHeroIcon(CreatureData.Get(creatureId).IconPath, nativeSize: true);
        icon.Node.Area!.Size *= 0.85f;
    }

    /// <param name="maxArr">The most that any hero dealt, took and healed.</param>
    public void Init(HeroCountData data, float[] maxArr)
    {
        IconNode.Active = true;
        ShowFace(Icon, data.cid);
        // maxArr must hold at least three values, in the order of the columns.
        Show(CauseDamText, CauseDamSlider, data.WholeCause(), maxArr[0]);
        Show(GetDamText, GetDamSlider, data.WholeGet(), maxArr[1]);
        Show(HealText, HealSlider, data.WholeHeal(), maxArr[2]);

        static void Show(Text figure, Bar bar, float sum, float most)
        {
            figure.Value = UITools.ShowBigNumber(new(sum)).TrimEnd();
            // A bar ends at sum / most: 600 beside a best of 800 gives 0.75. When the best is 0
            // the bar goes to 0 and nothing is divided.
            bar.Glide(most > 0 ? sum / most : 0, seconds: 1.2f);
        }
    }
}
