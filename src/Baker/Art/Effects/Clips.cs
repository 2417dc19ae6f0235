/*
 * Ties each film's name to its timing, its size and the method that paints it. The table is built
 * once, when the class is first used, and nothing is painted then: an entry just holds a delegate
 * that Clip.Draw calls later with a moment t. Painters that take a canvas and t are passed
 * directly, and those that need a color, a word or an element are wrapped in a lambda that
 * supplies it.
 */
using Baker.Art.Figures;
using static Baker.Art.Effects.ClipParts;

namespace Baker.Art.Effects;

/// <summary>All short films, by name.</summary>
public static class Clips
{
    /// <summary>
    /// The values go by position: name, frames, seconds, loops, size, behind. The two flags stand
    /// on either side of the size and are easily swapped. Hits come from the enum, so Element.Fire
    /// becomes "hit_fire", and renaming or adding an element changes the list of names. The circles
    /// at the end are built the same way from pairs: "white" becomes "circle_white", a single
    /// looping frame of one second under the figure that ignores t. Might and weak share Aura, but
    /// weak points down and lies over the figure.
    /// </summary>
    public static readonly Clip[] All =
    [
        .. Enum.GetValues<Element>()
            .Select(e => new Clip("hit_" + e.ToString().ToLowerInvariant(), 6, 0.2f, false, 0.42f, false, (c, t) => Bursts.Hit(c, t, e))),
        new("crit", 6, 0.25f, false, 0.6f, false, Bursts.Crit),
        new("level_up", 12, 0.9f, false, 0.9f, false, Bursts.LevelUp),
        new("star_up", 12, 1.1f, false, 1f, false, Bursts.StarUp),
        new("heal", 10, 0.8f, false, 0.6f, false, (c, t) => Rising(c, t, "#7BE08A", (x, y, s) => Plus(c, x, y, s, "#7BE08A"))),
        new("shield", 8, 1.2f, true, 0.62f, false, Spells.Shield),
        new("smoke", 8, 0.5f, false, 0.5f, false, Bursts.Smoke),
        new("coins", 10, 0.7f, false, 0.6f, false, Bursts.Coins),
        new("confetti", 12, 1.2f, false, 1.2f, false, Bursts.Confetti),
        new("arrive", 8, 0.5f, false, 0.6f, false, Bursts.Arrive),
        new("might", 8, 0.8f, true, 0.55f, true, (c, t) => Spells.Aura(c, t, "#FF7A4D", true)),
        new("haste", 8, 0.6f, true, 0.55f, true, Spells.Haste),
        new("guard", 8, 1f, true, 0.55f, true, (c, t) => Spells.Aura(c, t, "#5CC3F5", true)),
        new("weak", 8, 1f, true, 0.55f, false, (c, t) => Spells.Aura(c, t, "#9A7AD0", false)),
        new("regrow", 8, 1f, true, 0.5f, false, (c, t) => Rising(c, t, "#9BF57A", (x, y, s) => Leaf(c, x, y, s))),
        new("burn", 8, 0.5f, true, 0.4f, false, Spells.Burn),
        new("chill", 8, 1f, true, 0.45f, false, Spells.Chill),
        new("inked", 8, 1f, true, 0.42f, false, (c, t) => Spells.Drips(c, t, "#4A3F78")),
        new("honeyed", 8, 1f, true, 0.42f, false, (c, t) => Spells.Drips(c, t, "#F2A62E")),
        new("tangled", 8, 0.8f, true, 0.45f, false, Spells.Tangled),
        new("asleep", 8, 1.4f, true, 0.4f, false, (c, t) => Spells.Murmur(c, t, "z", "#BFD8FF", words: 3)),
        new("laughing", 8, 0.8f, true, 0.45f, false, (c, t) => Spells.Murmur(c, t, "ha", "#C6F25A", words: 2)),
        new("sneezing", 8, 0.8f, true, 0.45f, false, Spells.Sneeze),
        new("audited", 8, 1.2f, true, 0.4f, false, Spells.Audited),
        new("ready", 8, 0.8f, true, 0.7f, true, Spells.Ready),
        .. new (string, string)[]
        {
            ("white", "#F4F7FF"),
            ("blue", "#54AEF7"),
            ("purple", "#B074F5"),
            ("orange", "#FFB52E"),
            ("red", "#FF5F86"),
            ("yellow", "#FFE27A"),
        }.Select(r => new Clip("circle_" + r.Item1, 1, 1, true, 0.5f, true, (c, _) => Spells.Circle(c, r.Item2))),
    ];
}
