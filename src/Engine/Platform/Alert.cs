using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The last words of a program that has no window to say them in.</summary>
public static class Alert
{
    const uint StopSign = 0x10;

    /// <summary>On the console; on Windows, where a game has none, in a message box too.</summary>
    public static void Show(string title, string text)
    {
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows()) _ = MessageBoxW(0, text, title, StopSign);
    }

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
