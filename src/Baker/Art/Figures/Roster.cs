using System.Collections.Concurrent;
using Baker.Art.Core;
using SkiaSharp;

namespace Baker.Art.Figures;

public static partial class Roster
{
    static readonly ConcurrentDictionary<(FigureSpec, bool), Rig> Rigs = new();

    static Roster() => Bosses = [.. Bosses.Select(boss => boss with { Boss = true })];

    public static IEnumerable<FigureSpec> Everyone => [.. Heroes, Lion, .. Monsters, .. Variants, .. Bosses];
    public static IEnumerable<FigureSpec> Variants => from name in Chameleons from e in Enum.GetValues<Element>() where e != Find(name).Element && e != Element.Physics select In(Find(name), e);

    public static FigureSpec Find(string name) => Heroes.Concat(Monsters).Concat(Bosses).First(s => s.Name == name);
    public static Rig Rig(FigureSpec spec, bool fine = false) => Rigs.GetOrAdd((spec, fine), key => key.Item1.IsHero ? Figures.Heroes.Build(key.Item1, key.Item2) : Figures.Monsters.Build(key.Item1, key.Item2));

    /// <summary>A creature in the colours of a chapter.</summary>
    public static FigureSpec In(FigureSpec spec, Element element)
    {
        string Tint(string hex, float share)
        {
            var from = Oklch.From(SKColor.Parse(hex));
            var to = Oklch.From(Elements.Tone(element).Base);
            return from.With(c: from.C * (1 - share) + to.C * share).Toward(to.H, from.C < 0.03f ? 1 : share + 0.25f).Color.ToString();
        }
        return spec with { Name = $"{spec.Name}-{element}", Element = element, Colours = spec.Colours with { Skin = Tint(spec.Colours.Skin, 0.6f), Hair = Tint(spec.Colours.Hair, 0.4f) } };
    }
}
