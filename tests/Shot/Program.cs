/*
 * Takes pictures of a screen from the command line and writes them to one file. The options are
 * multiplied into a list of sittings, Take opens a game for each and renders one frame, and
 * ContactSheet joins the pictures if there are several. Complaints of the proofreader go to the
 * error stream and leave the exit code at 0.
 */
using SkiaSharp;

var screens = ScreenAttribute.All();
if (args is not [var name, var file, .. var options] || !screens.TryGetValue(name, out var screen))
{
    Console.Error.WriteLine("Usage: ./shot SCREEN FILE [player=NAME] [language=en] [size=540x960] [of=SUBJECT] [at=SECONDS]");
    Console.Error.WriteLine("Lists, as in language=en,de,th size=540x960,400x900, give a contact sheet of all their combinations.");
    Console.Error.WriteLine($"Screens: {string.Join(' ', screens.Keys)}");
    return 2;
}

// One default sitting is the seed, and each option multiplies the list by its values: three
// languages and two sizes give 1 × 3 × 2 = 6. The queries are lazy and run when the pictures are
// taken.
IEnumerable<Sitting> sittings = [new()];
foreach (string[] option in options.Select(option => option.Split('=', 2)))
    sittings = from sitting in sittings from value in option[^1].Split(',') select With(sitting, option[0], value);
List<byte[]> pictures = [.. sittings.Select(Take)];
File.WriteAllBytes(file, pictures is [var only] ? only : ContactSheet(pictures));
return 0;

static Sitting With(Sitting sitting, string option, string value) => option switch
{
    "player" => sitting with { Player = value },
    "of" => sitting with { Subject = value },
    "at" => sitting with { Moment = float.Parse(value, System.Globalization.CultureInfo.InvariantCulture) },
    "language" => sitting with { Language = value },
    "size" when value.Split('x') is [var width, var height] => sitting with { Width = int.Parse(width), Height = int.Parse(height) },
    _ => throw new ArgumentException($"Unknown option {option}={value}."),
};

byte[] Take(Sitting sitting)
{
    using var game = screen(sitting);
    game.Stage.Resize(new(sitting.Width, sitting.Height));
    game.Frame();
    byte[] picture = game.Picture();
    foreach (string complaint in Proofreader.Complaints(game)) Console.Error.WriteLine($"{name} {sitting.Language}: {complaint}");
    return picture;
}

static byte[] ContactSheet(List<byte[]> pictures)
{
    const int Tallest = 640, Gap = 8, InARow = 6;
    // The list keeps the decoded images, which the sums below go through several times.
    var rows = pictures.Select(picture => SKImage.FromEncodedData(picture)).Chunk(InARow).ToList();
    int height = Math.Min(Tallest, rows.Max(row => row.Max(picture => picture.Height)));
    // Pictures are scaled to one height and the widest row sets the width. At height 640, 540x960
    // becomes 360 wide and 400x900 becomes 284, so three of each in a row need 1080 + 852 + 6 × 8
    // = 1980.
    using var sheet = SKSurface.Create(new SKImageInfo(rows.Max(row => row.Sum(picture => Width(picture) + Gap)), rows.Count * (height + Gap)));
    sheet.Canvas.Clear(SKColors.Black);
    foreach (var (line, row) in rows.Index())
        foreach (var (index, picture) in row.Index())
            sheet.Canvas.DrawImage(picture,
                SKRect.Create(row.Take(index).Sum(left => Width(left) + Gap), line * (height + Gap), Width(picture), height), Sheet.Smooth);
    return sheet.Snapshot().Encode().ToArray();

    int Width(SKImage picture) => picture.Width * height / picture.Height;
}
