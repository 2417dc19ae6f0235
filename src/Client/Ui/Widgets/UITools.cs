namespace ZovGame;

/// <summary>Number texts, name lengths, picture names and widget paths that windows share.</summary>
public static partial class UITools
{
    static readonly string[] postfixes = ["", "K", "M", "G", "B", "T"];

    /// <summary>Two to four digits, a blank and a suffix: "9,999 ", "10 K", "10 aa".</summary>
    public static string ShowBigNumber(BigInteger n)
    {
        if (n.IsZero) return "0";
        int e = (int)MathF.Floor((float)BigInteger.Log10(n));
        int groups = (e >= 2 ? e - 1 : e) / 3, beyond = groups - postfixes.Length;
        string suffix = beyond < 0 ? postfixes[groups] : $"{(char)('a' + beyond / 26)}{(char)('a' + beyond % 26)}";
        return $"{(n / BigInteger.Pow(1000, groups)).ToString("N0", LocalModule.Numbers)} {suffix}";
    }

    /// <summary>"Lv.12", as the player's language writes it.</summary>
    public static string Level(int level) => string.Format(LocalModule.Local("Lv.{0}"), level);

    /// <summary>An ideograph is as wide as two letters.</summary>
    public static int GetStringLen(string s) => s.Sum(unit => unit is >= '\u4E00' and <= '\u9FBB' ? 2 : 1);

    /// <summary>The names from the window, or from the top of the scene, down to a widget.</summary>
    public static string GetTriggerPath(Node obj, string path = "")
    {
        string name = path == "" ? obj.Name : $"{obj.Name}/{path}";
        return obj.Parent is not { } parent || parent == obj.Stage?.Scene || parent == obj.Stage?.Kept
            || parent.Name.StartsWith("layer", StringComparison.Ordinal)
            ? name
            : GetTriggerPath(parent, name);
    }

    public static string StarIconBG(int star) => ConfigInGame.StarIconBGPath[star];
    public static string StarIconBackBG(int star) => ConfigInGame.StarIconBGBackPath[star];
    public static string StarBG(int star, int rare) => ConfigInGame.StarNewBGPath[star];
    public static string StarBGBack(int star, int rare) => ConfigInGame.StarNewBGBackPath[star];
    public static string StarBgLine(int star) => ConfigInGame.StarBgLinePath[star];
    public static string StarBgEnemy(int star) => ConfigInGame.StarEnemyCardBgPath[star];
    public static string BattleHeroCardPath(int star) => ConfigInGame.BattleHeroCardPath[star];
    public static string StarBottomCircle(int star) => ConfigInGame.StarBottomCirclePath[star];
}
