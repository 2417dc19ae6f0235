using System.Text.Json;
using Baker.Art.Figures;
using Baker.Art.Sheets;
namespace Baker.Art.Atlas;

/// The motions as plain numbers, for a program that does not want to carry the recipes. Equal clips are stored once.
public static class MotionList
{
    public static readonly (string Clip, int Frames, float Seconds, bool Loops)[] Clips =
        [("idle", 12, 1.6f, true), ("run", 10, 0.5f, true), ("attack", 18, 0.6f, false), ("special", 20, 1f, false), ("hit", 8, 0.25f, false), ("die", 12, 0.8f, false)];

    public static void Save()
    {
        var known = new Dictionary<string, int>();
        var clips = new List<JsonElement>();
        var figures = new SortedDictionary<string, Dictionary<string, int>>();
        foreach (var spec in Roster.Everyone)
            figures[spec.Slug] = Clips.ToDictionary(c => c.Clip, c =>
            {
                string text = JsonSerializer.Serialize(Sample(spec, c.Clip, c.Frames, c.Seconds, c.Loops));
                if (!known.TryGetValue(text, out int id)) { known[text] = id = clips.Count; clips.Add(JsonDocument.Parse(text).RootElement); }
                return id;
            });
        // Cato's second body is a figure of its own: idle_2 is the lion's idle, and so on.
        var second = new Dictionary<string, string> { ["cato"] = Roster.Lion.Slug };
        File.WriteAllText(Path.Combine(Picture.Folder, "atlas", "motions.json"), JsonSerializer.Serialize(new { figures, second, clips }));
    }

    /// Per joint and frame: angle, x, y, scale x, scale y, to be added to (scales: multiplied with) the rest position.
    static object Sample(FigureSpec spec, string clip, int frames, float seconds, bool loops)
    {
        var poses = Enumerable.Range(0, frames).Select(f => Motions.Play(clip, f / (frames - (loops ? 0f : 1f)), spec)).ToArray();
        var joints = Enum.GetValues<Joint>().Where(j => poses.Any(p => p[j] != new Move())).ToDictionary(j => j.ToString(),
            j => poses.SelectMany(p => new[] { Short(p[j].Angle), Short(p[j].X), Short(p[j].Y), Short(p[j].ScaleX), Short(p[j].ScaleY) }).ToArray());
        return new { clip, seconds, loops, frames, moods = poses.Select(p => p.Mood.ToString()), grips = poses.Select(p => p.Grip.ToString()), behind = poses.Select(p => p.ReachBack), joints };
    }

    static double Short(float v) => Math.Round(v, 2);
}
