using Server;

namespace Benchmarks;

/// <summary>
/// An action's way from the tap through HTTP and the server's file to the notice that tells the screens, for a beginner and for a full roster in full gear.
/// </summary>
static class Actions
{
    public static IEnumerable<Reading> Measure() => ((int[])[10, 300]).SelectMany(WithHeroes);

    static List<Reading> WithHeroes(int count)
    {
        var data = Directory.CreateTempSubdirectory("gildwerk-bench-");
        try
        {
            using var server = ServerHost.Start(new() { Database = Path.Combine(data.FullName, "server.db") });
            using var reports = new AnalyticsFile(data.FullName);
            using var game = Game.Empty();
            game.Stage.Web.Wire = new PatientWire();
            AnalyticsService.Sink = reports.Write;
            Settings.Current = Settings.Current with { Server = server.Address };
            game.Stage.Open("logo");
            game.Play("new");
            for (int i = DataModule.HeroCount; i < count; i++) Some.Hero(6001 + i % 36, level: 1 + i % 20);
            Some.Change(() => EquipData.GetKeys().Take(count).ToList().ForEach(piece => DataModule.SetEquip(piece, 5)));

            var (way, frames) = TapToNotice(game);
            return
            [
                new($"tap to notice, {count} heroes", way, "ms", Budget: 5),
                new("  its frames, whose work is counted in", frames, "frames"),
                new("  a digest", Reading.Measure(() => AABB.GetMD5Verify(CoreDataModule.Instance.ServerText, "1")).Milliseconds, "ms"),
                new("  the total power", Reading.Measure(() => HeroModule.Instance.GetAllHerosTotalPower()).Milliseconds, "ms"),
                new($"roster order, {count} heroes", Reading.Measure(() => DataModule.GetHeroDataDicOrder1()).Milliseconds, "ms"),
            ];
        }
        finally
        {
            data.Delete(recursive: true);
        }
    }

    static (double Milliseconds, double Frames) TapToNotice(Game game)
    {
        // It taps sooner than a key hears again.
        game.Stage.Pointer.Gate = null;
        var key = Skin.Key("OK", Lacquer.Sun, At.Centre(400, 200));
        key.Node.Parent = ZovFrameManager.Instance!.GetTransform(9);
        key.Clicked += () => EventModule.Instance.HandleEvent(EventEnum.NONE);
        EventModule.Instance.Handlers[EventEnum.NONE] = SaveHero;
        var notices = 0;
        var taps = 0;
        var first = game.Stage.Clock.Frames;
        NoticeTool.RegisterNotice(NoticeEnum.DUST, (_, _) => notices++);

        double way = Reading.Measure(() =>
        {
            taps++;
            game.Tap(key);
            game.RunUntil(() => notices >= taps);
        }).Milliseconds;
        return (way, (double)(game.Stage.Clock.Frames - first) / taps);
    }

    /// <summary>Like a level-up: a currency, a hero and the power of the whole roster change.</summary>
    static int SaveHero(object[] objs)
    {
        DataModule.Dust++;
        var hero = DataModule.GetHeroData(1)!;
        hero.level = 1 + DataModule.Dust % 10;
        DataModule.SetHeroData(hero.id, hero);
        return 0;
    }

    /// <summary>Frames here take no time, so the stage's clock would outrun the network: this wire returns only with the answer.</summary>
    sealed class PatientWire : IWire
    {
        readonly HttpWire http = new();

        public Task<WebAnswer> Carry(Transfer transfer) => Task.FromResult(http.Carry(transfer).Result);
    }
}
