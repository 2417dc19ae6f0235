using SkiaSharp;

var screens = ScreenAttribute.All();
if (args is not [var name, var file, .. var options] || !screens.TryGetValue(name, out var screen))
{
    Console.Error.WriteLine("Usage: ./shot SCREEN FILE [player=NAME] [language=en] [size=540x960]");
    Console.Error.WriteLine("Lists, as in language=en,de,th size=540x960,400x900, give a contact sheet of all their combinations.");
    Console.Error.WriteLine($"Screens: {string.Join(' ', screens.Keys)}");
    return 2;
}

IEnumerable<Sitting> sittings = [new()];
foreach (string[] option in options.Select(option => option.Split('=', 2)))
    sittings = from sitting in sittings from value in option[^1].Split(',') select With(sitting, option[0], value);
List<byte[]> pictures = [.. sittings.Select(Take)];
File.WriteAllBytes(file, pictures is [var only] ? only : ContactSheet(pictures));
return 0;

static Sitting With(Sitting sitting, string option, string value) => option switch
{
    "player" => sitting with { Player = value },
    "language" => sitting with { Language = value },
    "size" when value.Split('x') is [var width, var height] => sitting with { Width = int.Parse(width), Height = int.Parse(height) },
    _ => throw new ArgumentException($"Unknown option {option}={value}."),
};

byte[] Take(Sitting sitting)
{
    using var game = screen(sitting);
    game.Stage.Resize(new(sitting.Width, sitting.Height));
    game.Frame();
    return game.Picture();
}

static byte[] ContactSheet(List<byte[]> pictures)
{
    const int Height = 640, Gap = 8, InARow = 6;
    var rows = pictures.Select(picture => SKImage.FromEncodedData(picture)).Chunk(InARow).ToList();
    using var sheet = SKSurface.Create(new SKImageInfo(rows.Max(row => row.Sum(picture => Width(picture) + Gap)), rows.Count * (Height + Gap)));
    sheet.Canvas.Clear(SKColors.Black);
    foreach (var (line, row) in rows.Index())
        foreach (var (index, picture) in row.Index())
            sheet.Canvas.DrawImage(picture,
                SKRect.Create(row.Take(index).Sum(left => Width(left) + Gap), line * (Height + Gap), Width(picture), Height), Sheet.Smooth);
    return sheet.Snapshot().Encode().ToArray();

    static int Width(SKImage picture) => picture.Width * Height / picture.Height;
}
