using System.Text.Json;
using SkiaSharp;

namespace Engine;

/// <summary>Reads pictures, and the lists that cut them into sprites.</summary>
static class AtlasFile
{
    public static Sheet ReadSheet(Bundle bundle, string name) => new(() =>
    {
        using var file = bundle.ReadLarge(name + ".png");
        using var encoded = SKImage.FromEncodedData(file);
        if (encoded != null) return encoded.ToRasterImage(ensurePixelData: true);
        Log.Error($"The picture {name} can't be read.");
        return SKImage.Create(new SKImageInfo(1, 1));
    });

    /// <summary>
    /// A row of the list: name, sheet, then x, y, width, height, pivot, pixels per unit, and slice and outset if it has them.
    /// </summary>
    public static Atlas Read(Bundle bundle, string name)
    {
        using var list = JsonDocument.Parse(bundle.Read(name + ".atlas"));
        return new([.. list.RootElement.EnumerateArray().Select(row => ReadSprite(bundle, row))]);
    }

    static Sprite ReadSprite(Bundle bundle, JsonElement row)
    {
        string page = row[1].GetString()!;
        var sheet = bundle.Find<Sheet>(page) ?? throw new InvalidDataException($"The sheet {page} is missing.");
        return new(row[0].GetString()!, sheet, Whole(2), Whole(3), Whole(4), Whole(5), row[6].GetSingle(), row[7].GetSingle())
        {
            PixelsPerUnit = row[8].GetSingle(),
            Slice = Four(9),
            Outset = Four(13),
        };

        int Whole(int index) => row[index].GetInt32();
        Edges Four(int from) => row.GetArrayLength() > from ? new(Whole(from), Whole(from + 1), Whole(from + 2), Whole(from + 3)) : default;
    }
}
