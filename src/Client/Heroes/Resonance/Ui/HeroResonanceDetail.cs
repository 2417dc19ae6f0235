/*
 * Provides the parts with which the resonance popups compare a hero before and after joining.
 * Comparison and Levels build the nodes and hand the pieces to be filled back through out
 * parameters, so a frame can assign its fields while it builds its tree. Each side wraps a
 * HeroDetailUI2 panel, which Init fills and SetResonanceColor marks as the side with the lent
 * level. A separate small label shows the name and level of a single hero.
 */
namespace ZovGame;

/// <summary>One side of the comparison of a hero before and in the resonance.</summary>
public sealed class HeroResonanceDetail : Component
{
    public required HeroDetailUI2 Panel;

    public HeroItem Item_ => Panel.Item;

    /// <summary>
    /// The sides stand at x -230 and 230, with the arrow between them.
    /// </summary>
    public static Node Comparison(out HeroResonanceDetail before, out HeroResonanceDetail after) =>
        new("Comparison", At.Top(HeroDetailUI2.Height), before = Side(-1), HeroBreakThroughFrame.Arrow(y: 140), after = Side(1));

    /// <summary>The line "Level 3 > 40".</summary>
    public static Node Levels(out Text before, out Text after) => Skin.Well(At.Top(96, 0, 60),
        Skin.Label("ui_level", 40, At.Left(200, 30), Hues.Quiet, align: 0),
        before = Skin.Title("", 60, At.Centre(160, 80, x: -132), align: 1),
        HeroBreakThroughFrame.Arrow(y: 0),
        after = Skin.Title("", 60, At.Centre(160, 80, x: 132), align: 0));

    public void Init(HeroDetailUIData data) => Panel.Init(data);

    public void SetResonanceColor()
    {
        Item_.SetResonanceState();
        // Each of these texts must sit directly in a node that has an Image, since that backing is
        // darkened along with the recoloring; moving a text in the panel would break the lookup.
        foreach (var text in (Text[])[Panel.HpText, Panel.AtkText, Panel.DefText, Panel.CEText])
        {
            // Gold can't be read on paper.
            text.Node.Parent!.Get<Image>()!.Color = Hues.Dusk;
            text.Color = ResonanceModule.Instance.ColorLv;
        }
    }

    public void SetBeforeResonance(RealHeroData hero) => Item_.SetBeforeResonance(hero);

    static HeroResonanceDetail Side(int side)
    {
        var panel = HeroDetailUI2.Make(At.Centre(HeroDetailUI2.Width, HeroDetailUI2.Height, x: side * 230));
        return panel.Node.Add(new HeroResonanceDetail { Panel = panel });
    }
}

/// <summary>A label with the name and level of a hero who lends his level.</summary>
[Template("Prefabs/ui/HeroResonanceSource")]
public sealed class HeroResonanceSource : Component
{
    public required Image HeroIcon;
    public required TextEx HeroName;
    public required Text HeroLvTitle;

    protected override Node Tree() => Skin.Pill(At.Centre(360, 64), this,
        HeroIcon = Skin.Picture(null, At.Left(64)),
        HeroName = Skin.Title("", 32, At.Inset(24, 0, 140), align: 0),
        HeroLvTitle = Skin.Title("", 32, At.Right(120, 20), align: 1));

    /// <summary>
    /// Reads the name from index 1 as a string and the level from index 2 as an int; index 0 is
    /// ignored and the icon stays hidden.
    /// </summary>
    public void Init(object[] data)
    {
        HeroIcon.Node.Active = false;
        HeroName.Value = (string)data[1];
        HeroLvTitle.Value = UITools.Level((int)data[2]);
    }
}
