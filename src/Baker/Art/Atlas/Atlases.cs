/*
 * Turns the drawings of figures, machine, shots, effects, icons, widgets and portraits into
 * atlases, and map layers into pictures of their own. Most methods wrap each drawing in a Sprite
 * with its pixel size and the facts a reader needs to place it, then hand the lot to
 * AtlasPage.Bake. Map skips the packing and saves each layer with a list beside them. Every path
 * ends in Report, which collects the megabytes in Sizes.
 */
using Baker.Art.Core;
using Baker.Art.Effects;
using Baker.Art.Figures;
using Baker.Art.Interface;
using Baker.Art.Sheets;
using Baker.Art.World;
using SkiaSharp;
namespace Baker.Art.Atlas;

/// What the game loads.
public static class Atlases
{
    /// Figures are 0.58 of their units on the screen; the rest is room for full-screen windows and big bosses.
    public const float FigureScale = 0.75f, BigScale = 1.6f, IconSize = 112;

    static float R(float v) => MathF.Round(v, 2);

    /// <summary>
    /// Rigs are built in parallel but keep the order of the specs. The sprites are lazy and get cut
    /// only when AtlasPage.Bake lists them. Joints and part order go along as "more", from which
    /// AtlasFigure puts the figure together again.
    /// </summary>
    public static void Figures(string name, IEnumerable<FigureSpec> specs, float scale, bool fine = false)
    {
        var rigs = specs.AsParallel().AsOrdered().Select(s => Roster.Rig(s, fine)).ToArray();
        // Figures larger than about 1.43 get extra pixels, as they are shown enlarged: size 2 at
        // scale 0.75 is baked at 0.75 * 1.4 = 1.05 pixels per unit.
        var sprites = rigs.SelectMany(rig => rig.Parts.SelectMany(part => Cut(rig, part, scale * MathF.Max(1, rig.Spec.Size * 0.7f))));
        Report(name, AtlasPage.Bake(name, sprites, rigs.Select(r => new
        {
            name = r.Spec.Slug,
            id = r.Spec.Id,
            size = r.Spec.Size,
            shadow = r.ShadowWidth,
            body = r.Spec.Body.ToString(),
            weapon = r.Spec.Weapon.ToString(),
            stance = r.Spec.Stance.ToString(),
            joints = r.Joints.ToDictionary(j => j.Key.ToString(), j => new { parent = j.Value.Parent.ToString(), x = R(j.Value.X), y = R(j.Value.Y), angle = R(j.Value.Angle) }),
            order = r.Parts.Select(p => new { part = p.Name, joint = p.Joint.ToString(), mood = p.Only?.ToString(), grip = p.Grip == Grip.Any ? null : p.Grip.ToString() }),
        })));
    }

    /// Each part twice: the picture, and the dark silhouette at half size (it has no detail to lose).
    static IEnumerable<Sprite> Cut(Rig rig, Part part, float scale)
    {
        // A part that reports no bounds gets a box of 200 by 190 units around its joint, so the
        // sprite never has zero size.
        var b = part.Bounds.IsEmpty ? new SKRect(-90, -130, 110, 60) : part.Bounds;
        yield return Part($"{rig.Spec.Slug}/{part.Name}", part.Front, b, scale);
        // Parts tied to a mood get no silhouette; AtlasFigure skips the missing sprite.
        if (part.Only == null) yield return Part($"{rig.Spec.Slug}/{part.Name}/line", part.Back, b, scale / 2);
    }

    /// <summary>
    /// Moves the corner of the bounds to the sprite's origin and records where the joint then lies,
    /// in pixels. With Left -90 and Width 200 at scale 0.75, the sprite is 150 wide and px is 67.5.
    /// </summary>
    static Sprite Part(string name, SKPicture picture, SKRect b, float scale) => new(name, (int)MathF.Ceiling(b.Width * scale), (int)MathF.Ceiling(b.Height * scale),
        c => { c.Scale(scale); c.Translate(-b.Left, -b.Top); c.DrawPicture(picture); }, new() { ["px"] = R(-b.Left * scale), ["py"] = R(-b.Top * scale), ["scale"] = scale });

    public static void Big()
    {
        foreach (var spec in Roster.Heroes.Append(Roster.Lion)) Big(spec);
    }

    /// <summary>
    /// One atlas per figure, so a large picture can be loaded without the others.
    /// </summary>
    public static void Big(FigureSpec spec) => Figures("big-" + spec.Slug, [spec], BigScale, true);

    /// The machine in parts, so that it can jump, turn its cog and fill up.
    public static void Machine()
    {
        const float scale = 1.3f;
        Report("machine", AtlasPage.Bake("machine", GoldMachine.Parts.SelectMany(part =>
        {
            var ink = new Ink();
            part.Draw(ink);
            var (front, back) = ink.Finish();
            // The bounds are those of the whole drawing, so picture and silhouette share a pivot.
            // "at" gives the part's place in the machine, and "grow" is written only where the
            // part has one.
            Sprite Sprite(string name, SKPicture picture, float s) { var sprite = Part(name, picture, ink.Bounds, s); sprite.Facts["at"] = new[] { part.X, part.Y }; if (part.Grow != null) sprite.Facts["grow"] = part.Grow; return sprite; }
            return ink.Body.IsEmpty ? [Sprite(part.Name, front, scale)] : new[] { Sprite(part.Name, front, scale), Sprite(part.Name + "/line", back, scale / 2) };
        })));
    }

    public static void Shots() => Report("bullets", AtlasPage.Bake("bullets", Bullets.All.Select(b =>
    {
        // Shots larger than 1 get only 0.4 of the pixels, and 420 is the cap before the margin:
        // size 0.5 gives 220 pixels, size 2 gives 352. The margin of a tenth is taken off again in
        // Paint and added to the size fact, so the shot keeps its scale.
        int px = (int)MathF.Ceiling(MathF.Min(b.Size * 400 * (b.Size > 1 ? 0.4f : 1), 420) * 1.1f);
        return new Sprite(b.Key, px, px, c => b.Paint(c, px / 2f, px / 2f, 0, px / 1.1f), new() { ["id"] = b.Id, ["flight"] = b.Flight.ToString(), ["size"] = R(b.Size * 1.1f) });
    })));

    public static void Films() => Report("effects", AtlasPage.Bake("effects", Clips.All.SelectMany(clip => Enumerable.Range(0, clip.Frames).Select(f =>
    {
        // Clips of size 0.48 and more all get 180 pixels. Each frame is a sprite of its own, drawn
        // a little after its start: with 10 frames the times run from 0.03 to 0.93 and never touch
        // 0 or 1.
        int px = (int)MathF.Min(clip.Size * 380, 180);
        return new Sprite($"{clip.Name}/{f}", px, px, c => clip.Draw(c, px / 2f, px / 2f, px, (f + 0.3f) / clip.Frames), new() { ["seconds"] = clip.Seconds, ["loops"] = clip.Loops, ["size"] = clip.Size, ["behind"] = clip.Behind });
    }))));

    public static void Signs()
    {
        // The first icon of a name wins, so the order of the sets decides which drawing is kept.
        var drawn = Icons.Wealth.Concat(Icons.Boxes).Concat(Icons.Places).Concat(Icons.Tools).Concat(Badges.All).Concat(Gear.All).DistinctBy(i => i.Name);
        var emblems = Enum.GetValues<Element>().Select(e => Icon("element_" + e.ToString().ToLowerInvariant(), c => Cards.Emblem(c, IconSize / 2, IconSize / 2 - 2, IconSize * 0.4f, e)));
        // Fitting to 106 of 112 pixels leaves 3 free on each side.
        Report("icons", AtlasPage.Bake("icons", drawn.Select(i => Icon(i.Name, c => i.Icon.Fit(c, IconSize / 2, IconSize / 2, IconSize - 6))).Concat(emblems)));
        static Sprite Icon(string name, Action<SKCanvas> draw) => new(name, (int)IconSize, (int)IconSize, draw, []);
    }

    public static void Widgets() => Report("kit", AtlasPage.Bake("kit", Pieces.All.Select(p => new Sprite(p.Name, p.FullWidth, p.FullHeight, p.Draw, new()
    {
        ["slice"] = new[] { p.Slice.Left, p.Slice.Top, p.Slice.Right, p.Slice.Bottom },
        ["outset"] = new[] { p.Outset.Left, p.Outset.Top, p.Outset.Right, p.Outset.Bottom },
    }))));

    /// Head and shoulders without a ground; cards and slots lay them over their own field.
    public static void Portraits()
    {
        const int side = 176;
        Report("portraits", AtlasPage.Bake("portraits", Roster.Everyone.Select(s => new Sprite(s.Slug, side, side, c => Cards.Portrait(c, SKRect.Create(side, side), s), new() { ["id"] = s.Id }))));
    }

    public static void Map(Theme theme)
    {
        float megabytes = 0;
        var facts = new List<object>();
        foreach (var layer in new Scenery(theme).Layers)
        {
            // Width and height are in pixels, cut down to whole numbers, while x and y in the list
            // stay in the units of the scene.
            int w = (int)(layer.Area.Width * layer.Scale), h = (int)(layer.Area.Height * layer.Scale);
            Picture.Save($"maps/{theme.Slug}-{layer.Name}", w, h, c => { c.Scale(layer.Scale); c.Translate(-layer.Area.Left, -layer.Area.Top); layer.Draw(c); });
            facts.Add(new { layer.Name, share = layer.Share, scale = layer.Scale, x = layer.Area.Left, y = layer.Area.Top, w, h });
            megabytes += w * h * 4 / 1_000_000f;
        }
        File.WriteAllText(Path.Combine(Picture.Folder, "maps", theme.Slug + ".json"), System.Text.Json.JsonSerializer.Serialize(new { name = theme.Name, unit = Stage.Unit, left = Stage.Left, top = Stage.Top, horizon = Stage.Horizon, machine = new[] { Stage.Machine.X, Stage.Machine.Y }, layers = facts }));
        Report("map " + theme.Slug, megabytes);
    }

    /// <summary>
    /// The lock lets atlases be baked on several threads. A name reported twice keeps its last
    /// value.
    /// </summary>
    static void Report(string name, float megabytes) { lock (Sizes) Sizes[name] = megabytes; }
    public static readonly SortedDictionary<string, float> Sizes = [];
}
