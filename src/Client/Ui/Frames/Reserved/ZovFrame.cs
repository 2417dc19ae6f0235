// What nothing asks of a window.

namespace ZovFramework;

public abstract partial class ZovFrame
{
    /// <summary>
    /// Gives null also when the window opened but is of another type.
    /// </summary>
    public static T? ShowFrame_v2<T>(FrameEnum frameEnum,
        Dictionary<string, Action>? callbackdict = null, object?[]? objects = null) where T : ZovFrame =>
        ShowFrame_v2(frameEnum, callbackdict, objects) as T;

    /// <summary>
    /// The order is a contract with CostDiamondTips.Init, which finds these at 1 to 6.
    /// </summary>
    public static void ShowDiamondTips(string title, string text, string oktext, string canceltext, string coststr, Action okAction) =>
        ShowFrame(FrameEnum.CostDiamondTips, [title, text, oktext, canceltext, coststr, okAction]);

    /// <summary>
    /// A missing clip gives 0, without the grace time.
    /// </summary>
    public static float GetClipLength(string pathfile) => Load(pathfile) is { } clip ? clip.Length + Grace : 0;
}
