using System.Text;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>One font file, for drawing and for shaping. It is read when a text first asks it for a character.</summary>
public sealed class Face
{
    static readonly Dictionary<string, Face> System = [];
    readonly Lazy<Loaded> file;
    readonly int limit;

    // The drawing library forgets painted letters beyond 2 MB, which is less than two windows of edged text.
    static Face() => SKGraphics.SetFontCacheLimit(24_000_000);

    public Face(Func<byte[]> read) : this(new Lazy<Loaded>(() => new(Open(read()))), 0) { }

    Face(Lazy<Loaded> file, float swell, int limit = int.MaxValue)
    {
        this.file = file;
        Swell = swell;
        this.limit = limit;
    }

    /// <summary>Width of a stroke in the letters' own color, as a share of the size: it makes any face heavy and round.</summary>
    public float Swell { get; }

    internal bool Heavy => Swell >= 0.05f;
    internal Face ForAccents => field ??= Swelled(Accents.Swell);
    internal SKTypeface Type => file.Value.Type;
    internal HarfBuzzSharp.Font Shaper => file.Value.Shaper;

    public Face Swelled(float swell) => new(file, swell, limit);

    /// <summary>The same face for the characters before this one only.</summary>
    public Face Below(char first) => new(file, Swell, first);

    public bool Has(Rune rune) => rune.Value < limit && file.Value.Glyphs.ContainsGlyph(rune.Value);

    /// <summary>A face of this computer, for the rare character in somebody's name.</summary>
    internal static Face? OfSystem(Rune rune)
    {
        if (SKFontManager.Default.MatchCharacter(rune.Value) is not { } type) return null;
        if (System.TryGetValue(type.FamilyName, out var known)) return known;
        return System[type.FamilyName] = new(new Lazy<Loaded>(() => new(type)), 0);
    }

    static SKTypeface Open(byte[] bytes) => (bytes.Length == 0 ? null : SKTypeface.FromData(SKData.CreateCopy(bytes))) ?? SKTypeface.Empty;

    sealed class Loaded(SKTypeface type)
    {
        public SKTypeface Type => type;
        public SKFont Glyphs { get; } = new(type);
        public HarfBuzzSharp.Font Shaper => field ??= MakeShaper();

        HarfBuzzSharp.Font MakeShaper()
        {
            using var blob = type.OpenStream(out int index)?.ToHarfBuzzBlob() ?? HarfBuzzSharp.Blob.Empty;
            var shaper = new HarfBuzzSharp.Font(new HarfBuzzSharp.Face(blob, index));
            shaper.SetFunctionsOpenType();
            shaper.SetScale(ShapedText.Em, ShapedText.Em);
            return shaper;
        }
    }
}
