namespace Shared;

/// <summary>The numbers by which devices, documents and requests name a language.</summary>
public static class Languages
{
    public const int English = 10, French = 14, German = 15, Italian = 21, Japanese = 22, Korean = 23;
    public const int Portuguese = 28, Spanish = 34, Thai = 36, Vietnamese = 39, SimplifiedChinese = 40, TraditionalChinese = 41;
    /// <summary>Chinese without a word on its script; it is written as simplified.</summary>
    public const int Chinese = 6;

    /// <summary>The row's text in a language; English in one that the game does not speak.</summary>
    public static string In(this LanguageData row, int language) => language switch
    {
        Chinese or SimplifiedChinese => row.chinese,
        TraditionalChinese => row.traditionalchinese,
        French => row.French,
        German => row.German,
        Italian => row.Italian,
        Japanese => row.Japanese,
        Korean => row.Korean,
        Portuguese => row.Portguese,
        Spanish => row.Spanish,
        Thai => row.Thai,
        Vietnamese => row.Vietnamese,
        _ => row.english,
    };
}
