/// <summary>
/// One text in all twelve languages. One more language also needs its number in <see cref="Shared.Languages"/> and in the engine's Device,
/// its own name in LocalModule, and its place in the tests' Sitting; a new script needs a face in FontBaker and GameFonts.
/// </summary>
public sealed class LanguageData : Row<string, LanguageData>
{
    public string key;
    public string chinese, traditionalchinese, english, Japanese, Korean, German, French, Italian, Portguese, Thai, Vietnamese, Spanish;
}

/// <summary>What a sound key plays; any channel but 0 holds one sound at a time.</summary>
public sealed class SoundData : Row<string, SoundData>
{
    public string key;
    public Xfloat delay;
    public Xint channel;
    public string sound;
    public Xfloat volume;
    public Xbool loop;
}

/// <summary>A named color, as AARRGGBB and as markup around {0}.</summary>
public sealed class ColorData : Row<int, ColorData>
{
    public int colorID;
    public string Name, ColorSerialNumber, ColorTextCode;
}

/// <summary>A step of the guide: the flags that it waits for and those that it sets.</summary>
public sealed class LogicData : Row<int, LogicData>
{
    public int LogicID;
    public Xbool SkipTutorial;
    public Xint SkipDrop;
    public Xbool StoreNode;
    public string Report;
    public string[] ConditionNameArray;
    public Xint[] ConditionValueArray;
    public string[] ActiveNameArray;
    public Xint[] ActiceValueArray;
    public string Prefab;
}

/// <summary>A feature whose entrance shows locked from main level ShowLevel and opens at Level.</summary>
public sealed class UnlockData : Row<int, UnlockData>
{
    public int UnlockID;
    public string Title, Image;
    public Xint Level, ShowLevel;
}
