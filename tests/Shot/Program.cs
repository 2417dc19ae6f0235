var screens = ScreenAttribute.All();
if (args is not [var name, var file, .. var options] || !screens.TryGetValue(name, out var screen))
{
    Console.Error.WriteLine("Usage: ./shot SCREEN FILE [player=NAME] [language=en] [size=540x960]");
    Console.Error.WriteLine($"Screens: {string.Join(' ', screens.Keys)}");
    return 2;
}

var sitting = options.Aggregate(new Sitting(), (so, option) => option.Split('=', 2) switch
{
    ["player", var player] => so with { Player = player },
    ["language", var language] => so with { Language = language },
    ["size", var size] when size.Split('x') is [var width, var height] => so with { Width = int.Parse(width), Height = int.Parse(height) },
    _ => throw new ArgumentException($"Unknown option {option}."),
});
using var game = screen(sitting);
game.Stage.Resize(new(sitting.Width, sitting.Height));
game.Frame();
game.Save(file);
return 0;
