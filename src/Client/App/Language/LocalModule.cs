using System.Globalization;

namespace ZovFramework;

/// <summary>Turns keys into texts of the player's language. One run has one language: a change restarts the game.</summary>
public sealed class LocalModule : Module<LocalModule>
{
    const float RestartAfter = 0.1f;
    const string LastChoice = "Language";

    /// <summary>The languages that can be chosen, each with its own name for itself.</summary>
    public readonly OrderedDictionary<int, string> langDic = new()
    {
        [Languages.SimplifiedChinese] = "简体中文",
        [Languages.English] = "English",
        [Languages.TraditionalChinese] = "繁體中文",
        [Languages.Japanese] = "日本語",
        [Languages.Korean] = "한국어",
        [Languages.German] = "Deutsch",
        [Languages.French] = "Français",
        [Languages.Italian] = "Italiano",
        [Languages.Portuguese] = "Português",
        [Languages.Thai] = "ไทย",
        [Languages.Vietnamese] = "Tiếng Việt",
        [Languages.Spanish] = "español",
    };

    // Read at the first look-up: the login has things to say before it knows the player's own choice.
    Dictionary<string, string>? dic;
    NumberFormatInfo numbers = NumberFormatInfo.InvariantInfo;
    bool changing;

    /// <summary>The language on the screen. After a failed sync the document names another.</summary>
    public int Spoken { get; private set; }

    /// <summary>The separators of numbers that the player reads. What is stored or sent never has them.</summary>
    public static NumberFormatInfo Numbers => Instance.numbers;

    /// <summary>That of the player's last choice on this device, or else the system's. A world that knows no choice begins with it.</summary>
    public static int OfDevice => Stage.Current.Preferences.GetInt(LastChoice, Stage.Current.Device.Language);

    protected override void WhenEnabled() => this.Listen(NoticeEnum.CHANGE_LANGUAGE, objects => SetLanguage((int)objects[0]));

    public static void Choose(int language) => NoticeTool.Broadcast(NoticeEnum.CHANGE_LANGUAGE, language);

    public static string Local(string key, string? def = null) => Instance.GetValue(key, def);

    /// <summary>An unknown key gives the default, or without one itself.</summary>
    public string GetValue(string key, string? def = null)
    {
        if (dic == null) SetDicByLanguage(OfDevice);
        return dic!.GetValueOrDefault(key) ?? def ?? key;
    }

    public string GetLanguageName(int index) => langDic[index];

    public void SetDicByLanguage(int language)
    {
        Spoken = language;
        dic = Texts(language);
        numbers = NumbersOf(language);
        Stage.Fonts = GameFonts.For(language);
    }

    public void InitSaveLanguage()
    {
        SetDicByLanguage(DataModule.CurLanguage);
        if (CoreDataModule.Instance.Have(DataModule.Key_Language)) Stage.Preferences.SetInt(LastChoice, Spoken);
    }

    /// <summary>Saves the choice and restarts once the server has it.</summary>
    public void SetLanguage(int language)
    {
        // After a failed sync the document already names the new language while the screen does not: then choosing it again tries again.
        if (language == DataModule.CurLanguage && !changing) return;
        changing = true;
        EventModule.Instance.InOneUpload(() =>
        {
            DataModule.CurLanguage = language;
            EventModule.Instance.SyncDataWithoutApplyUI(() =>
            {
                Stage.Preferences.SetInt(LastChoice, language);
                After(RestartAfter, DelayRestart, real: true);
            });
        });
    }

    public void DelayRestart() => RootModule.Restart();

    static NumberFormatInfo NumbersOf(int language) => language switch
    {
        Languages.French => NumbersWith(",", groups: "\u00A0", percent: "\u202F%"),
        Languages.German or Languages.Spanish => NumbersWith(",", groups: ".", percent: "\u00A0%"),
        Languages.Italian or Languages.Portuguese or Languages.Vietnamese => NumbersWith(",", groups: ".", percent: "%"),
        _ => NumbersWith(".", groups: ",", percent: "%"),
    };

    static NumberFormatInfo NumbersWith(string point, string groups, string percent) => new()
    {
        NumberDecimalSeparator = point,
        PercentDecimalSeparator = point,
        NumberGroupSeparator = groups,
        PercentGroupSeparator = groups,
        PercentSymbol = percent,
        PercentPositivePattern = 1,
        PercentNegativePattern = 1,
    };

    static Dictionary<string, string> Texts(int language) =>
        LanguageData.All.ToDictionary(row => row.key, row => row.In(language) ?? "");
}
