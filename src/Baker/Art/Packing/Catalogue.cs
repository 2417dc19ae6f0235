/*
 * Collects drawings and notes, then turns them into named files. Fill it through Add and Note
 * before calling Bake, which packs the drawings into pages, writes one table per atlas that says
 * where each sprite lies, and paints the pages.
 */
using System.Collections.Concurrent;
using System.Text.Json;

namespace Baker.Art.Packing;

/// <summary>All drawings by atlas and name. The game finds each at "atlas/name", and an atlas's sprites in the order in which they were filed.</summary>
public sealed class Catalogue
{
    /// <summary>
    /// The inner dictionary is ordered because its order becomes the order of rows in the atlas
    /// file.
    /// </summary>
    readonly Dictionary<string, OrderedDictionary<string, Drawing>> atlases = [];
    readonly List<(string, byte[])> lists = [];

    public Drawing this[string atlas, string name] => atlases[atlas][name];

    /// <summary>Files a drawing under a name in one atlas or several.</summary>
    public Drawing Add(string name, Drawing drawing, params ReadOnlySpan<string> into)
    {
        // With no atlas given, the drawing is returned but not filed, and so never baked.
        foreach (string atlas in into)
        {
            atlases.TryAdd(atlas, []);
            // Throws if the atlas already has that name.
            atlases[atlas].Add(name, drawing);
        }
        return drawing;
    }

    /// <summary>Numbers that belong to pictures, kept as JSON.</summary>
    public void Note<T>(string path, T facts) => lists.Add((path + ".json", JsonSerializer.SerializeToUtf8Bytes(facts)));

    public IEnumerable<(string Name, byte[] Bytes)> Bake()
    {
        // A drawing filed under several names is one object, so Distinct leaves it once and its
        // rows share one place.
        Page[] pages =
        [
            .. atlases.Values.SelectMany(atlas => atlas.Values).Distinct().GroupBy(drawing => drawing.Sheet)
                .SelectMany(sheet => Page.Pack(sheet.Key, [.. sheet])),
        ];
        var places = pages.SelectMany(page => page.Places, (page, place) => (place.Drawing, At: (page.Name, place.X, place.Y))).ToDictionary();
        // Threads take one page at a time, largest first, so a big page is not left for the end.
        // Paint callbacks run side by side and must not change shared state.
        var largestFirst = Partitioner.Create(pages.OrderByDescending(page => page.Width * page.Height), EnumerablePartitionerOptions.NoBuffering);
        return
        [
            .. lists,
            .. atlases.Select(atlas => (atlas.Key + ".atlas",
                JsonSerializer.SerializeToUtf8Bytes(atlas.Value.Select(sprite => Row(sprite.Key, sprite.Value, places[sprite.Value]))))),
            .. largestFirst.AsParallel().Select(page => (page.Name + ".png", page.Paint())),
        ];
    }

    static object[] Row(string name, Drawing drawing, (string Page, int X, int Y) at)
    {
        var (slice, outset) = (drawing.Slice, drawing.Outset);
        // A sprite without margins has nine values in its row, any other seventeen.
        object[] rims =
            slice.IsEmpty && outset.IsEmpty ? [] : [slice.Left, slice.Top, slice.Right, slice.Bottom, outset.Left, outset.Top, outset.Right, outset.Bottom];
        return [name, at.Page, at.X, at.Y, drawing.Width, drawing.Height, drawing.Pivot.X, drawing.Pivot.Y, drawing.PixelsPerUnit, .. rims];
    }
}
