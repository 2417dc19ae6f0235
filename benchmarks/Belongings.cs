/*
 * Fills a game's bag and equipment, then opens long lists one after another and times each twice:
 * the slowest frame of its opening, and a frame while it scrolls. Lists prepares the things, Open
 * does one opening from the home screen, and Measure takes the median of several and then scrolls
 * the list that the last one left on the screen.
 */
namespace Benchmarks;

/// <summary>The longest lists of the player's things: the slowest frame of their opening, and a frame while they fly.</summary>
public static class Belongings
{
    const int Kinds = 500, FirstKind = 100, FineParcel = 43002;
    const int Times = 7, OpeningFrames = 45, Flight = 40;
    const double Budget = 16.6;

    [Bench("belongings")]
    public static IEnumerable<Reading> Lists()
    {
        using var game = Game.Launch();
        using var driver = new Driver(game);
        Opening.Arrive(game, driver);
        Some.Change(() =>
        {
            for (int kind = DataModule.GetItems().Count; kind < Kinds; kind++) DataModule.SetItem(FirstKind + kind, kind);
            foreach (var (index, piece) in EquipData.GetKeys().Index()) DataModule.SetEquip(piece, 1 + index % 50);
        });
        return
        [
            .. Measure($"a bag of {Kinds} kinds", () => ZovFrame.ShowFrame(FrameEnum.BagFrame)),
            .. Measure($"the collection of {EquipData.GetNum()} pieces", EquipCollisionFrame.Show),
            .. Measure("the list of tasks", () => ZovFrame.ShowFrame(FrameEnum.Dailytasks)),
            .. Measure("the tree", EquipTreeFrame.Show),
            .. Measure("a parcel's offer", () =>
            {
                BoxEquipFrame.Show(FineParcel);
                ZovFrameManager.Instance!.Listed.OfType<BoxEquipFrame>().Single().ShowOffer();
            }),
        ];

        Reading[] Measure(string name, Action open)
        {
            // The fourth of seven in order, so a single stray pause doesn't decide.
            double opening = Enumerable.Range(0, Times).Select(_ => Open(open)).Order().ElementAt(Times / 2);
            var list = ZovFrameManager.Instance!.Listed.SelectMany(frame => frame.Node.AllBelow<Scroll>()).MaxBy(scroll => scroll.Range)!;
            var flying = driver.Measure(with: () =>
            {
                // Wraps round at the end, so the list keeps moving however often the step is
                // repeated.
                list.Offset = (list.Offset + Flight) % list.Range;
                // The driver only paints here, so the frame has to be run inside the step to be
                // counted.
                game.Frame();
            });
            return [driver.Time($"{name} opens", opening, Budget), driver.Time($"{name} scrolls", flying.Milliseconds, Budget)];
        }

        double Open(Action open)
        {
            ZovFrame.TurnFrame(FrameEnum.HomeUI);
            game.Run(1);
            // Only the first frame opens the list; the other 44 catch work that is put off until
            // later.
            return Enumerable.Range(0, OpeningFrames).Max(frame => driver.Once(frame == 0 ? open : () => { }));
        }
    }
}
