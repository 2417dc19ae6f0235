namespace Engine;

/// <summary>Writing that a full disk or a power cut can't leave half done.</summary>
public static class Disk
{
    const int SharingViolation = unchecked((int)0x80070020), LockedOnLinux = 11, LockedOnMac = 35;

    /// <summary>Writes beside the file and then takes its place, so the file is always either the old one or the new one.</summary>
    public static void Replace(string file, Action<Stream> write)
    {
        string aside = file + ".new";
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using (var stream = new FileStream(aside, FileMode.Create, FileAccess.Write))
        {
            write(stream);
            stream.Flush(flushToDisk: true);
        }
        File.Move(aside, file, overwrite: true);
    }

    /// <summary>Makes the folder its owner's alone. On Windows a user's application data is that already.</summary>
    public static void MakePrivate(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            if (OperatingSystem.IsWindows()) return;
            File.SetUnixFileMode(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        }
        catch (Exception error) when (Refused(error))
        {
            Log.Warning($"Other users may be able to read {folder}: {error.Message}");
        }
    }

    /// <summary>Whether the disk is to blame: full, locked, gone or forbidden.</summary>
    public static bool Refused(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>Whether another program has the file to itself.</summary>
    public static bool IsHeld(Exception error) => error is IOException { HResult: SharingViolation or LockedOnLinux or LockedOnMac };
}
