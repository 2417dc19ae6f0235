// Numbers and pictures that no window shows.

namespace ZovGame;

public static partial class UITools
{
    public static string ShowIntNumber(double value) => Math.Floor(value).ToString("N0", LocalModule.Numbers);

    /// <summary>
    /// Up to 99 two significant digits, so 3.14 gives 3.1; G2 would write 100 as 1E+02, hence F0
    /// above.
    /// </summary>
    public static string ShowNumber(double value) => value.ToString(value > 99 ? "F0" : "G2", LocalModule.Numbers);

    public static string BattleBtnBG(int star, int rare) => (rare == 2 ? ConfigInGame.SRBattleBtnBGPath : ConfigInGame.BattleBtnBGPath)[star];
}
