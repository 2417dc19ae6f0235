using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The last words of a program that has no window to say them in.</summary>
public static class Alert
{
    const uint StopSign = 0x10;
    /// <summary>The plainest message boxes break no lines themselves.</summary>
    const string LongLine = "(.{70,}?) ";

    /// <summary>On the console and, since a game that was started by its icon has none, in a message box.</summary>
    public static unsafe void Show(string title, string text)
    {
        Console.Error.WriteLine(text);
        try
        {
            if (OperatingSystem.IsWindows()) _ = MessageBoxW(0, text, title, StopSign);
            else SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, Regex.Replace(text, LongLine, "$1\n"), null);
        }
        catch (DllNotFoundException)
        {
            // A program that was copied without its libraries has only the console.
        }
    }

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
