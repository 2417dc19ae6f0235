using System.Numerics;

namespace Client.Tests;

/// <summary>A player at main level 6, where a second is worth 18 gold, with a machine that has just been emptied and no battery.</summary>
public abstract class MachineTest : IDisposable
{
    protected const long Second = TimeSpan.TicksPerSecond;
    protected const int Rate = 18;
    protected const string Upload = "user/setmany";

    protected Game game = Game.Start();

    protected static MachineModule Model => MachineModule.Instance;
    protected static Machine Machine => GameController.Instance.GetMachine()!.Get<Machine>()!;
    protected static long Gold => (long)DataModule.Gold;

    protected MachineTest()
    {
        PlantRates();
        Some.Change(() => DataModule.MainLv = 6);
        Collect(save: true);
        game.Settle();
        game.Stage.Clock.Set(game.Stage.Clock.Now - TimeSpan.FromTicks(Model.ClickTimeSpan()));
        Some.Change(() => DataModule.Gold = 0);
        EventModule.Instance.SyncData();
    }

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void PlantRates() => Planted.Row(FloorFightData.Get(6), row =>
    {
        row.GoldSecond = $"{Rate}";
        row.BoxSecondArray = [0.000598f, 0.000113f, 0.000028f];
    });

    protected static void Collect(int charge = MachineModule.KeepCharge, bool save = false) => Model.Collect(charge, saveNow: save);

    protected static void Give(int batteries) => Some.Change(() => DataModule.Battery = batteries);

    protected void Skip(double seconds) => game.Stage.Clock.Skip(TimeSpan.FromSeconds(seconds));

    protected List<object[]> Hear(NoticeEnum notice)
    {
        List<object[]> heard = [];
        NoticeTool.RegisterNotice(notice, (_, objects) => heard.Add(objects));
        return heard;
    }

    /// <summary>All the gold there is, collected or not, is what so many seconds yield, but for the fractions that each collection drops.</summary>
    protected static void AssertWorth(double seconds, BigInteger spent = default) =>
        Assert.InRange((double)(DataModule.Gold + spent + Model.CalculateGroundGold()), seconds * Rate - 5, seconds * Rate + 1);
}
