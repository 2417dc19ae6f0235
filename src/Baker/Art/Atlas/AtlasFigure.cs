/*
 * Rebuilds one frame of a posed figure from an atlas list, its page pictures and motions.json. The
 * constructor reads both lists; Draw picks the parts that the frame shows, Place works out where
 * each part's joint stands, and Page loads a picture the first time a sprite needs it. Loaded
 * pages stay cached for later draws until Dispose, so dispose only after the last Draw.
 */
using System.Text.Json;
using SkiaSharp;
namespace Baker.Art.Atlas;

/// Draws a figure from the baked files alone, as the game will: the model for its renderer, and the proof that pages and lists are complete.
public sealed class AtlasFigure : IDisposable
{
    readonly string _folder, _atlas;
    readonly JsonElement _list, _motions;
    readonly Dictionary<int, SKImage> _pages = [];

    public AtlasFigure(string folder, string atlas)
    {
        (_folder, _atlas) = (folder, atlas);
        _list = JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, atlas + ".json"))).RootElement;
        _motions = JsonDocument.Parse(File.ReadAllText(Path.Combine(folder, "motions.json"))).RootElement;
    }

    public void Draw(SKCanvas canvas, string figure, string clip, int frame, float x, float y, float scale)
    {
        var spec = _list.GetProperty("more").EnumerateArray().First(f => f.GetProperty("name").GetString() == figure);
        var motion = _motions.GetProperty("clips")[_motions.GetProperty("figures").GetProperty(figure).GetProperty(clip).GetInt32()];
        var sprites = _list.GetProperty("sprites").EnumerateArray().Where(s => s.GetProperty("name").GetString()!.StartsWith(figure + "/")).ToDictionary(s => s.GetProperty("name").GetString()!);
        string mood = motion.GetProperty("moods")[frame].GetString()!, grip = motion.GetProperty("grips")[frame].GetString()!;
        // A part with no mood or grip passes in every frame. A grip can hold several names joined
        // by ", ", and one match among them is enough.
        var parts = spec.GetProperty("order").EnumerateArray()
            .Where(p => p.GetProperty("mood").GetString() is not { } m || m == mood)
            .Where(p => p.GetProperty("grip").GetString() is not { } g || g.Split(", ").Contains(grip));
        // OrderBy is stable, so the held thing and the near arm move to the back while both groups
        // keep their own order.
        if (motion.GetProperty("behind")[frame].GetBoolean()) parts = parts.OrderBy(p => p.GetProperty("joint").GetString() is "Held" or "NearHand" or "NearArm" ? 0 : 1);
        var order = parts.ToArray();
        float size = scale * spec.GetProperty("size").GetSingle();
        // The dark silhouettes of the whole figure go first, so none covers a neighbour's picture.
        // Parts without one drop out at TryGetValue.
        foreach (string pass in (string[])["/line", ""])
            foreach (var part in order)
                if (sprites.TryGetValue($"{figure}/{part.GetProperty("part").GetString()}{pass}", out var s))
                {
                    float N(string key) => s.GetProperty(key).GetSingle();
                    canvas.Save();
                    canvas.Translate(x, y); canvas.Scale(size);
                    var m = Place(spec.GetProperty("joints"), motion, frame, part.GetProperty("joint").GetString()!);
                    canvas.Concat(in m);
                    // Turns sprite pixels back into figure units, so a silhouette baked at half
                    // scale is enlarged twice as much and matches its picture. Drawing at -px, -py
                    // then lays the pivot on the joint.
                    canvas.Scale(1 / N("scale"));
                    canvas.DrawImage(Page((int)N("page")), SKRect.Create(N("x"), N("y"), N("w"), N("h")), SKRect.Create(-N("px"), -N("py"), N("w"), N("h")), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
                    canvas.Restore();
                }
    }

    static SKMatrix Place(JsonElement joints, JsonElement motion, int frame, string joint)
    {
        var at = joints.GetProperty(joint);
        float[] move = [0, 0, 0, 1, 1];
        // Each frame takes five numbers, so frame 2 starts at key 10. A joint that the motion
        // leaves out keeps the neutral move above.
        if (motion.GetProperty("joints").TryGetProperty(joint, out var keys)) for (int i = 0; i < 5; i++) move[i] = keys[frame * 5 + i].GetSingle();
        var local = SKMatrix.CreateTranslation(at.GetProperty("x").GetSingle() + move[1], at.GetProperty("y").GetSingle() + move[2])
            .PreConcat(SKMatrix.CreateRotationDegrees(at.GetProperty("angle").GetSingle() + move[0])).PreConcat(SKMatrix.CreateScale(move[3], move[4]));
        // Climbs the parents up to Root, so a turned parent carries its children along.
        return joint == "Root" ? local : Place(joints, motion, frame, at.GetProperty("parent").GetString()!).PreConcat(local);
    }

    SKImage Page(int n) => _pages.TryGetValue(n, out var p) ? p : _pages[n] = SKImage.FromEncodedData(Path.Combine(_folder, $"{_atlas}-{n}.png"));

    public void Dispose() { foreach (var p in _pages.Values) p.Dispose(); }
}
