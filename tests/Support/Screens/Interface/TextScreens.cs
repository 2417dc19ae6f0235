/*
 * Builds two test screens for judging lettering. Languages reads its words from the content
 * folder's CSV files and hangs them on a bare canvas, one row per file. Accents sits a player down
 * first, because its sheet hangs under the frame manager, which has to exist by then.
 */
namespace Support;

static class TextScreens
{
    /// <summary>A title and a long sentence in each of the twelve languages.</summary>
    [Screen("languages")]
    static Game Languages(Sitting _)
    {
        var game = Game.Empty();
        var canvas = new Node("canvas", new Canvas(), new Node("paper", At.Fill(-20), new Plate { Color = Color.Hex(0xFFF7E6) })) { Parent = game.Stage.Scene };
        string content = Path.Combine(Baked.Folder, "..", "content");
        string english = Path.Combine(content, "texts.csv");
        // English takes row 0 and the language files follow in path order; row 3, for example,
        // sits at y = -90 - 3 * 158 = -564.
        foreach (var (row, file) in Directory.GetFiles(Path.Combine(content, "languages"), "*.csv").Order().Prepend(english).Index())
        {
            // The English lines follow the file's own, so a key missing there falls back to
            // English and one missing in both throws. Splitting into two parts at most keeps the
            // commas inside a sentence.
            string Cell(string key) =>
                File.ReadLines(file).Concat(File.ReadLines(english)).First(line => line.StartsWith(key + ",")).Split(',', 2)[1].Trim('"');
            new Text { Value = Cell("ALCHEMIST"), Size = 56, Lettering = Lettering.Edged with { Low = row % 2 == 0 ? Color.Hex(0xFFCB3D) : null } }
                .On(At.Spot(Anchor.TopLeft, 380, 150, x: 220, y: -90 - row * 158)).Node.Parent = canvas;
            new Text { Value = Cell("ARENADEFENCETIPS"), Size = 38, Color = Color.Hex(0x4A3A5E), Wrap = true, Align = 0 }
                .On(At.Spot(Anchor.TopRight, 600, 150, x: -330, y: -90 - row * 158)).Node.Parent = canvas;
        }
        return game;
    }

    [Screen("accents")]
    static Game Accents(Sitting sitting) =>
        Game.Sit(sitting, () => new Node("Sheet", [At.Fill(), new RoundFill { Color = Hues.Cream }, new Stack { Padding = 40 },
            .. ((string[])["Vorwärts, Übung, Öl", "Éclair naïf, île, à côté", "Año, Mágico, Poção", "Tiến lên, Nhiệm vụ, Thưởng"])
                .SelectMany(words => (TextEx[])[Skin.Title(words, 90, At.Top(140)), Skin.Label(words, 60, At.Top(100)), Skin.Title(words, 36, At.Top(60))])])
        { Parent = ZovFrameManager.Instance!.GetTransform(9) });
}
