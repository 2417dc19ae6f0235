/*
 * Mounts a one-megabyte tmpfs on a temporary directory so that tests can run into a full disk.
 * Mount gives null where that fails, and the caller must then do without. Fill leaves a chosen
 * number of bytes free, Clear gives the space back, and Dispose unmounts the disk.
 */
using System.Diagnostics;

namespace Server.Tests;

/// <summary>A disk of one megabyte, which a test can really fill.</summary>
sealed class SmallDisk : IDisposable
{
    readonly string place = Directory.CreateTempSubdirectory("gildwerk-disk-").FullName;

    /// <summary>Null where the system lets nobody mount one.</summary>
    public static SmallDisk? Mount()
    {
        var disk = new SmallDisk();
        if (OperatingSystem.IsLinux() && Succeeds("mount", "-t", "tmpfs", "-o", "size=1m", "tmpfs", disk.place)) return disk;
        // The field initializer has already made the directory, so it must go when no disk was
        // mounted on it.
        Directory.Delete(disk.place);
        return null;
    }

    public string File(string name) => Path.Combine(place, name);

    /// <summary>Leaves so many bytes free.</summary>
    public void Fill(int left)
    {
        // The old filling goes first, so that the free space measured next does not leave it out.
        Clear();
        System.IO.File.WriteAllBytes(File("rubbish"), new byte[new DriveInfo(place).AvailableFreeSpace - left]);
    }

    public void Clear() => System.IO.File.Delete(File("rubbish"));

    public void Dispose()
    {
        // A mount point cannot be deleted while it is in use, hence only after umount has
        // succeeded.
        if (Succeeds("umount", place)) Directory.Delete(place);
    }

    static bool Succeeds(string program, params string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(program, arguments) { RedirectStandardError = true })!;
        process.WaitForExit();
        return process.ExitCode == 0;
    }
}
