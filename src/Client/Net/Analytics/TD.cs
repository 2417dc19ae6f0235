namespace ZovFramework;

/// <summary>Where the first analytics service gets the time.</summary>
public static partial class TD
{
    public static string NtpServer => Settings.Current.TimeServer;
}
