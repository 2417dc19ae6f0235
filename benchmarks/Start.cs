using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Benchmarks;

/// <summary>The real program, from the birth of its process to its first picture.</summary>
public static class Start
{
    [Bench("start")]
    public static IEnumerable<Reading> Measure()
    {
        var data = Directory.CreateTempSubdirectory();
        var runs = Enumerable.Range(0, 5).Select(_ => Once(data.FullName)).ToList();
        data.Delete(recursive: true);
        yield return new("to the first picture", runs.Select(run => run.Seconds).Order().ElementAt(runs.Count / 2), "s", 1.2);
        yield return new("memory by then", runs.Max(run => run.Bytes) / 1e6, "MB", 400);
    }

    static (double Seconds, long Bytes) Once(string data)
    {
        string logs = Path.Combine(data, "logs");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "../../Desktop/release/Gildwerk.dll")]) { RedirectStandardError = true };
        start.Environment["GILDWERK_DATA"] = data;
        if (OperatingSystem.IsLinux() && !start.Environment.ContainsKey("DISPLAY") && !start.Environment.ContainsKey("WAYLAND_DISPLAY"))
            start.Environment["SDL_VIDEODRIVER"] = "offscreen";
        Directory.CreateDirectory(logs);
        using var game = Process.Start(start)!;
        try
        {
            for (int tries = 0; tries < 600 && !game.WaitForExit(50); tries++)
                if (Regex.Match(string.Concat(Directory.GetFiles(logs).Select(Read)), $@"{Desktop.FirstPicture} (\d+) ms") is { Success: true } said)
                    return (int.Parse(said.Groups[1].Value) / 1000.0, game.PeakWorkingSet64);
            throw new InvalidOperationException($"The game showed no picture. {(game.HasExited ? game.StandardError.ReadToEnd() : "")}");
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
            Directory.Delete(logs, recursive: true);
        }
    }

    static string Read(string log)
    {
        using var reader = new StreamReader(File.Open(log, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }
}
