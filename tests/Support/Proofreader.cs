using System.Text.RegularExpressions;

namespace Support;

/// <summary>Reads the texts of a screen without drawing them, and names those that a player could not read.</summary>
public static partial class Proofreader
{
    /// <summary>On the design canvas: 9 pixels in the window of a small laptop.</summary>
    public const int Smallest = 26;

    /// <summary>What is wrong with the texts that a game shows now. Takes a frame, to tell what is small from what is still growing.</summary>
    public static List<string> Complaints(Game game)
    {
        var zooms = Shown(game).ToDictionary(text => text, text => Zoom(text, game.Stage));
        game.Frame();
        List<string> complaints = [];
        foreach (var text in Shown(game))
        {
            float zoom = Zoom(text, game.Stage), size = text.Lines.Size * zoom;
            bool atRest = zoom > 0.01f && MathF.Abs(zoom - zooms.GetValueOrDefault(text)) < zoom * 0.0002f;
            string words = text.Value.Replace('\n', ' ');
            if (atRest && MathF.Round(size) < Smallest) complaints.Add($"\"{words}\" is drawn at {size:0.0} in {Place(text)}");
            if (IsRaw(text)) complaints.Add($"\"{words}\" shows a key or a placeholder in {Place(text)}");
        }
        return [.. complaints.Distinct()];
    }

    /// <summary>
    /// The complaints about a screen in all languages. It is played in English, and the others are tried on by swapping its words.
    /// Only a language that then looks wrong is played itself, because a window may make room for longer words when it opens.
    /// </summary>
    public static List<string> InAllLanguages(Func<Sitting, Game> screen)
    {
        List<string> complaints = [], suspects = [];
        using (var game = screen(new()))
        {
            complaints.AddRange(Complaints(game).Select(complaint => $"en: {complaint}"));
            var texts = Shown(game).Where(text => text.Rich).Select(text => (text, phrase: Phrasebook.Recognize(text))).ToList();
            foreach (var (language, code) in Sitting.Languages.Where(language => language.Key != "en"))
            {
                LocalModule.Instance.SetDicByLanguage(code);
                foreach (var (text, phrase) in texts) text.Value = phrase();
                if (Complaints(game).Count > 0) suspects.Add(language);
            }
        }

        // What is too small in English is so in most languages, and is mended first.
        if (complaints.Count > 0) return complaints;
        foreach (string language in suspects)
        {
            using var game = screen(new(Language: language));
            complaints.AddRange(Complaints(game).Select(complaint => $"{language}: {complaint}"));
        }
        return complaints;
    }

    /// <summary>The first text that shows a key or a placeholder.</summary>
    public static Text? Raw(Game game) => Shown(game).FirstOrDefault(IsRaw);

    static IEnumerable<Text> Shown(Game game) => game.Stage.Root.AllBelow<Text>().Where(text => text.Live && text.Value != "" && text.Node.Area != null);

    /// <summary>How many units of the design canvas one unit of a text covers; 0 where the camera has left it behind.</summary>
    static float Zoom(Text text, Stage stage)
    {
        var from = Vector2.Transform(Vector2.Zero, text.Node.World);
        var to = Vector2.Transform(new Vector2(0, 100), text.Node.World);
        if (text.Node.GetAbove<WorldCanvas>() is { } board && text.Node.GetAbove<Showcase>() == null && stage.Camera is { } camera)
        {
            from = camera.Screen(new(from, board.Node.Depth));
            to = camera.Screen(new(to, board.Node.Depth));
            if (from != Vector2.Clamp(from, default, stage.Size)) return 0;
        }
        return Vector2.Distance(from, to) / 100 / MathF.Sqrt(stage.Size.X * stage.Size.Y / (1080 * 1920));
    }

    // What players typed is not rich, and may look like anything.
    static bool IsRaw(Text text) =>
        text.Rich && (KeyOrPlaceholder().IsMatch(text.Value) || text is not TextEx { Localization: true } && IsKey(text.Value));

    static bool IsKey(string words) => LocalModule.Local(words) != words;

    static string Place(Text text) => string.Join('/', text.Node.Path.Split('/').TakeLast(4));

    [GeneratedRegex(@"(?<![""\w])[A-Za-z]+_\w+|\{\d")]
    private static partial Regex KeyOrPlaceholder();
}
