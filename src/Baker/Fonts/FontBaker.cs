/*
 * Bakes the font archive: each face is read from its package with its licence, cut to a set of
 * code points where one is given, and handed on as two entries. The sets are put together first,
 * from fixed ranges, the text tables and old code pages, and the faces then only read them in
 * parallel. The text tables are also sources of the job, so a new character in a translation
 * brings a new bake.
 */
using System.Text;

namespace Baker.Fonts;

/// <summary>The game's faces, cut down to the characters of its texts and to those that players write their names with.</summary>
public static class FontBaker
{
    /// <summary>The languages' own names, which no table holds.</summary>
    const string OwnNames = "简体中文繁體日本語한국어";

    /// <summary>
    /// Must stand above Job: static fields are set in the order of the text, and Job spreads this
    /// array.
    /// </summary>
    static readonly string[] Texts = ["content/texts.csv", "content/languages"];

    public static readonly Job Job = new("resources/fonts", ["src/Baker/Fonts", .. Texts], Bake);

    static IEnumerable<(string, byte[])> Bake()
    {
        // Without this provider .NET does not know code pages such as 932 or 950, and GetEncoding
        // in Usual would throw.
        Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);
        int[] alphabets = [.. Between(0x20, 0x52F), .. Between(0xE00, 0xE7F),
            .. Between(0x1E00, 0x1EFF), .. Between(0x2000, 0x22FF), .. Between(0x25A0, 0x266F)];
        int[] eastern = [.. Between(0x3000, 0x30FF), .. Between(0xFF01, 0xFF65), .. Characters(OwnNames)];
        int[] english = Written("content/texts.csv");
        int[] Script(string language, int[] usual) => [.. eastern, .. usual, .. Written($"content/languages/{language}.csv")];
        // Usual splits each code of the stretch into two bytes, so 0x889F becomes 0x88, 0x9F, and
        // decodes them all as one text.
        int[] japanese = Script("Japanese", Usual(932, 0x889F, 0x9872));

        (string Name, string Package, string Version, string Weight, int[]? Characters)[] faces =
        [
            // Its licence reserves its name for the font as it came, so it stays whole.
            ("display", "quicksand", "0.4.1", "700Bold", null),
            ("body", "m-plus-1", "0.4.2", "700Bold", [.. alphabets, .. english, .. japanese]),
            ("latin", "noto-sans", "0.4.2", "700Bold", alphabets),
            ("thai", "noto-sans-thai", "0.4.2", "600SemiBold", alphabets),
            ("simplified", "noto-sans-sc", "0.4.3", "700Bold", [.. Between(0x2000, 0x266F), .. Script("chinese", Usual(936, 0xB0A1, 0xD7F9, 0xA1))]),
            ("traditional", "noto-sans-tc", "0.4.3", "700Bold", Script("traditionalchinese", Usual(950, 0xA440, 0xC67E))),
            ("korean", "noto-sans-kr", "0.4.3", "700Bold", Script("Korean", Usual(949, 0xB0A1, 0xC8FE, 0xA1))),
        ];
        // The parallel query may give the faces in any order; Job.Run sorts the entries by name
        // before it packs them.
        return faces.AsParallel().SelectMany(face =>
        {
            byte[][] files = FontPackages.Read(face.Package, face.Version, $"_{face.Weight}.ttf", "LICENSE_FONT");
            byte[] font = face.Characters == null ? files[0] : Subset.Of(files[0], face.Characters);
            return ((string, byte[])[])[($"Fonts/{face.Name}.bytes", font), ($"Fonts/{face.Name}-licence.bytes", files[1])];
        });
    }

    /// <summary>
    /// Both ends are included: 0x20 to 0x52F gives 1296 numbers.
    /// </summary>
    static IEnumerable<int> Between(int first, int last) => Enumerable.Range(first, last - first + 1);

    static int[] Written(string file) => Characters(File.ReadAllText(Path.Combine(Job.Root, file)));

    /// <summary>
    /// Runes keep a character beyond the 16-bit range as one code point instead of two surrogate
    /// halves.
    /// </summary>
    static int[] Characters(string text) => [.. text.EnumerateRunes().Select(rune => rune.Value).Distinct()];

    /// <summary>The old two-byte code pages put the everyday characters of their script into one stretch.</summary>
    static int[] Usual(int codePage, int first, int last, int lowestSecondByte = 0x40) => Characters(Encoding.GetEncoding(codePage).GetString(
        [.. Between(first, last).Where(code => (code & 0xFF) >= lowestSecondByte && (code & 0xFF) is not (0x7F or 0xFF))
            .SelectMany(code => (byte[])[(byte)(code >> 8), (byte)code])]));
}
