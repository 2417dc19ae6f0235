using SkiaSharp;

namespace Engine;

/// <summary>Characters painted once into a sheet: text that may grow, turn and fade each frame at the price of sprites.</summary>
public sealed class GlyphSheet
{
    const int Columns = 12;

    readonly Dictionary<char, (Sprite Sprite, float Step)> glyphs = [];

    /// <param name="size">In pixels, 400 of which are a world unit.</param>
    public GlyphSheet(Fonts fonts, string characters, float size, Lettering? lettering = null)
    {
        int cell = (int)(size * 1.5f);
        var origin = new Vector2(size * 0.2f, size * 1.1f);
        var sheet = new Sheet(Paint);
        foreach (var (i, character) in characters.Index())
        {
            using var text = Set(character);
            Sprite glyph = new($"{character}", sheet, i % Columns * cell, i / Columns * cell, cell, cell, origin.X, origin.Y);
            glyphs[character] = (glyph, text.Width);
        }

        TextLayout Set(char character) => new(new(fonts, $"{character}", Style.Display), lettering ?? Lettering.Edged, size);

        SKImage Paint()
        {
            using var surface = SKSurface.Create(new SKImageInfo(cell * Columns, cell * (characters.Length / Columns + 1)));
            foreach (var (character, (sprite, _)) in glyphs)
            {
                using var text = Set(character);
                text.Draw(surface.Canvas, sprite.X + origin.X, sprite.Y + origin.Y - size * TextLayout.Baseline, Color.White);
            }
            return surface.Snapshot();
        }
    }

    /// <summary>Its picture and how far the pen moves on, in pixels; nothing for a character that was not painted.</summary>
    public (Sprite? Sprite, float Step) this[char character] => glyphs.GetValueOrDefault(character);
}
