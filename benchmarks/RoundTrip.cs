/*
 * Times one tap on a button until its notice comes back, with a real HTTP server that keeps its
 * database in a temporary folder. Measure connects server, reports and game, and TapToNotice puts
 * up the button, whose event adds a diamond and syncs the data. The count of notices tells when a
 * tap has been answered.
 */
using Server;

namespace Benchmarks;

/// <summary>An action's way from the tap through HTTP and the server's file to the notice that tells the screens.</summary>
public static class RoundTrip
{
    [Bench("action")]
    public static IEnumerable<Reading> Measure()
    {
        var data = Directory.CreateTempSubdirectory();
        List<Reading> readings;
        using (var server = ServerHost.Start(new() { Database = Path.Combine(data.FullName, "server.db") }))
        using (var reports = new AnalyticsFile(data.FullName))
        using (var game = Game.Empty())
        {
            (game.Stage.Web.Wire, AnalyticsService.Sink, Settings.Current) = (new PatientWire(), reports.Write, Settings.Current with { Server = server.Address });
            game.Stage.Open("logo");
            readings = TapToNotice(game.Arrive());
        }
        // The server and the reports are disposed by now, so their files are no longer held open.
        // The readings are a finished list and need neither.
        data.Delete(recursive: true);
        return readings;
    }

    static List<Reading> TapToNotice(Game game)
    {
        var key = Skin.Key("OK", Lacquer.Sun, At.Centre(400, 200));
        key.Node.Parent = ZovFrameManager.Instance!.GetTransform(9);
        key.Clicked += () => EventModule.Instance.HandleEvent(EventEnum.NONE);
        EventModule.Instance.Handlers[EventEnum.NONE] = _ =>
        {
            DataModule.Diamond++;
            EventModule.Instance.SyncData();
            return 0;
        };
        var (notices, taps, first) = (0, 0, game.Stage.Clock.Frames);
        NoticeTool.RegisterNotice(NoticeEnum.DIAMOND, (_, _) => notices++);

        double way = Reading.Measure(() =>
        {
            taps++;
            game.Tap(key);
            // Both are running totals, so each tap waits for a notice of its own before the next
            // one starts.
            game.RunUntil(() => notices >= taps);
        }).Milliseconds;
        // Both counts include the warm-up, so they match: 1200 frames over 400 taps give 3.
        double frames = (double)(game.Stage.Clock.Frames - first) / taps;
        return [new("from tap to notice, with the work of its frames", way, "ms", 5), new("frames, press and release among them", frames, "frames")];
    }

    /// <summary>Frames here take no time, so the stage's clock would outrun the network: this wire returns only with the answer.</summary>
    sealed class PatientWire : IWire
    {
        readonly HttpWire http = new();

        /// <summary>
        /// Reading Result blocks the frame until the answer is there, so the game gets a task that
        /// is already complete.
        /// </summary>
        public Task<WebAnswer> Carry(Transfer transfer) => Task.FromResult(http.Carry(transfer).Result);
    }
}
