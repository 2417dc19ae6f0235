/*
 * Starts the built desktop program as a process of its own and follows its log files until they
 * report the first picture. Measure makes five short runs for the time, then two long ones for the
 * peak of memory, all on one data folder. Once ends the game and deletes its logs after each run,
 * so that no run can read the figure of an earlier one.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Benchmarks;

/// <summary>The real program, from the birth of its process to its first picture, and on through its first screens.</summary>
public static class Start
{
    /// <summary>Long enough for the warm-up, which goes on behind the first screens.</summary>
    const int SecondsToHome = 45;

    [Bench("start")]
    public static IEnumerable<Reading> Measure()
    {
        var data = Directory.CreateTempSubdirectory();
        // Only the first run finds the data folder empty. The median of the five leaves out a
        // single slow start, and ToList makes them all finish before the long runs begin.
        var runs = Enumerable.Range(0, 5).Select(_ => Once(data.FullName)).ToList();
        var own = Once(data.FullName, SecondsToHome, standIn: !Driver.NoScreen);
        var whole = Once(data.FullName, SecondsToHome);
        data.Delete(recursive: true);
        yield return new("to the first picture", runs.Select(run => run.Seconds).Order().ElementAt(runs.Count / 2), "s", 1.2);
        yield return new("most memory up to the end of the warm-up", own.Bytes / 1e6, "MB", Driver.NoScreen ? null : 400);
        yield return new("the same with this machine's driver", whole.Bytes / 1e6, "MB");
    }

    static (double Seconds, long Bytes) Once(string data, int stay = 0, bool standIn = false)
    {
        string logs = Path.Combine(data, "logs");
        var start = new ProcessStartInfo("dotnet",
            [Path.Combine(AppContext.BaseDirectory, "../../Desktop/release/Gildwerk.dll")])
        { RedirectStandardError = true };
        start.Environment["GILDWERK_DATA"] = data;
        if (Driver.NoScreen) start.Environment["SDL_VIDEO_DRIVER"] = "offscreen";
        if (standIn) start.Environment[Driver.NoPixels] = "1";
        Directory.CreateDirectory(logs);
        using var game = Process.Start(start)!;
        try
        {
            // Waiting for the exit is also the pause between looks at the logs: 600 times 50 ms,
            // so about 30 seconds at least before giving up. A game that ends by itself stops the
            // loop at once.
            for (int tries = 0; tries < 600 && !game.WaitForExit(50); tries++)
                if (Regex.Match(string.Concat(Directory.GetFiles(logs).Select(Read)), $@"{Desktop.FirstPicture} (\d+) ms") is { Success: true } said)
                {
                    // With a stay of 0 this only checks that the game still runs. An exit during
                    // the stay leads to the exception below, not to a reading.
                    if (game.WaitForExit(TimeSpan.FromSeconds(stay))) break;
                    return (int.Parse(said.Groups[1].Value) / 1000.0, game.PeakWorkingSet64);
                }
            // The error output is read only after an exit, since ReadToEnd would wait for as long
            // as the game runs.
            throw new InvalidOperationException($"The game showed no picture, or ended by itself. {(game.HasExited ? game.StandardError.ReadToEnd() : "")}");
        }
        finally
        {
            // Kill does not wait for the end, so WaitForExit must follow before the logs can be
            // deleted.
            game.Kill();
            game.WaitForExit();
            Directory.Delete(logs, recursive: true);
        }
    }

    /// <summary>
    /// The game still has its log open for writing, so the file must be opened with sharing for
    /// both reading and writing.
    /// </summary>
    static string Read(string log)
    {
        using var reader = new StreamReader(File.Open(log, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }
}
