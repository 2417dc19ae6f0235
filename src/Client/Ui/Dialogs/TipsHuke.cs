/*
 * Draws the chart from two sources: Seats fixes where each element stands, and CElementRestrain
 * tells which arrows there are. Tree places a hero for each seat, then Arrows tries each ordered
 * pair of seats and keeps those whose factor is above 1. A change of the factors therefore changes
 * the arrows and their percentages without a change here.
 */
namespace ZovFramework;

/// <summary>The chart of the elements: a hero of each, and an arrow from each to the one that it hurts more.</summary>
[Template("Prefabs/ui/TipsHuke")]
public sealed class TipsHuke : Popup
{
    /// <summary>
    /// Offsets from the chart's centre. The arrows are computed from them, so a seat can be moved
    /// here alone.
    /// </summary>
    static readonly (CreatureElement Element, Vector2 Place)[] Seats =
    [
        (CreatureElement.fire, new(0, 290)), (CreatureElement.wind, new(260, 30)), (CreatureElement.water, new(-260, 30)),
        (CreatureElement.light, new(-260, -286)), (CreatureElement.dark, new(260, -286)),
    ];

    public required Button Close;

    protected override (string, string?)? Quip => ("nyx", "ui_elements_quip");

    protected override Node Tree()
    {
        var window = Frame("ui_elements_title",
            new Node("Chart", [At.Top(880, 0, 44), Skin.Well(At.Top(550)), Skin.Well(At.Bottom(310)), .. Seats.Select(Seat), .. Arrows()]),
            Skin.Paragraph("ui_elements_text", 36));
        Close = Cross;
        return window;
    }

    public override void Init(object[] objects) => StorageModule.Elemap++;

    protected override void Leave() => HideFrame(FrameEnum);

    /// <summary>
    /// The index staggers the seats from 0.1 to 0.3 seconds, so all have begun to pop before the
    /// arrows do at 0.4. First throws if the table has no hero of the element.
    /// </summary>
    static Node Seat((CreatureElement Element, Vector2 Place) seat, int index) =>
        new($"{seat.Element}", At.Centre(220, 220, seat.Place.X, seat.Place.Y),
            new Pop { Delay = 0.1f + index * 0.05f },
            Skin.Figure(CreatureData.All.First(row => row.isHero && row.Element == (int)seat.Element), At.Bottom(190, 48)),
            Skin.Icon($"element_{seat.Element}", At.Spot(Anchor.Bottom, 84, 84, x: -92, y: 76)),
            Skin.Label($"{seat.Element}".ToUpperInvariant(), 38, At.Bottom(46, -6, -20)));

    /// <summary>
    /// The pairs include an element with itself. Its own factor must not be above 1, as an arrow of
    /// no length has no direction.
    /// </summary>
    static IEnumerable<Node> Arrows() =>
        from attacker in Seats
        from target in Seats
        let factor = Factor(attacker.Element, target.Element)
        where factor > 1
        select Arrow(attacker.Place, target.Place, factor, mutual: Factor(target.Element, attacker.Element) > 1);

    /// <summary>
    /// The attacker picks the row and the target's enum value the column, so the order of Arr must
    /// follow the enum.
    /// </summary>
    static float Factor(CreatureElement attacker, CreatureElement target) => CElementRestrain.Get((int)attacker).Arr[(int)target];

    static Node Arrow(Vector2 from, Vector2 to, float factor, bool mutual)
    {
        var way = Vector2.Normalize(to - from);
        var outwards = new Vector2(-way.Y, way.X);
        // The opposite arrow has the opposite normal, so a mutual pair parts by itself. Between
        // light and dark, one would lie at y -244 and the other at -328, 84 apart.
        var middle = (from + to) / 2 + outwards * (mutual ? 42 : 14);
        var arrow = Skin.Icon("arrow_right", At.Centre(110, 110));
        // The picture points right at angle 0. From fire to wind the way is (260, -260), which
        // gives -45 degrees.
        arrow.Node.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        // The label is wider than it is high, so it needs more distance sideways than up or down.
        // A factor of 1.25 reads "+25%".
        var beside = outwards * new Vector2(120, 68);
        return new("Arrow", At.Centre(0, 0, middle.X, middle.Y), new Pop { Delay = 0.4f }, arrow,
            Skin.Label($"+{(factor - 1) * 100:0}%", 34, At.Centre(120, 44, beside.X, beside.Y), Lacquer.Coral.Lip));
    }
}
