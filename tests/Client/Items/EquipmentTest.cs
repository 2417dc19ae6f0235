namespace Client.Tests;

/// <summary>A player at home with an empty bag and no equipment, whose reports are written down.</summary>
public abstract class EquipmentTest : IDisposable
{
    protected const int Rhea = 6001, Sword = 41011, Apron = 41012, Keepsake = 41013, Screw = 44001, Rivet = 44002;
    protected const string Uploads = "user/setmany";

    protected Game game = Game.Home();

    readonly List<AnalyticsEntry> entries = [];

    protected EquipmentTest()
    {
        foreach (int piece in EquipData.GetKeys().Where(Equip.CheckHave)) Some.Piece(piece, 0);
        foreach (var stack in DataModule.GetItems()) Hold(stack.ID, 0);
        Some.Change(() => DataModule.FirstGetEquipList = []);
        EventModule.Instance.SyncData();
        game.Settle();
        game.Server.Heard.Clear();
        AnalyticsService.Sink = entries.Add;
    }

    protected static EquipModule Equip => EquipModule.Instance;

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static void Hold(int item, int count) => Some.Change(() => DataModule.SetItem(item, count));

    protected static string Key(Text text) => ((TextEx)text).storekey;

    protected static int Progress(int task) => DataModule.GetDailyTaskData(task)?.Value ?? 0;

    /// <summary>Makes the sword's step to a level cost so many screws and nothing else.</summary>
    protected static void Price(int level, int screws) => Planted.Row(CostData.Get(Equip.CostOfLevel(Sword, level)), row =>
    {
        row.IDArray = [Screw];
        row.NumArray = [screws];
    });

    protected static void Drops(int drop, params (int Id, int Count)[] items) => Planted.Row(DropData.Get(drop), row =>
    {
        row.IDArray = [.. items.Select(item => (Xint)item.Id)];
        row.NumArray = [.. items.Select(item => (Xint)item.Count)];
    });

    /// <summary>What the latest report of an event said under these keys.</summary>
    protected string Reported(EventReport.EventEnum what, params string[] keys)
    {
        var properties = entries.Last(entry => entry.Subject == EventReport.Get(what).EventName).Properties!;
        return string.Join(' ', keys.Select(key => properties[key]));
    }

    /// <summary>An upload is under way and takes three seconds, so that actions have to wait.</summary>
    protected void BlockTheLine()
    {
        game.Server.Spoil(Uploads, Faults.Late(3));
        EventModule.Instance.InOneUpload(() => DataModule.Diamond += 1);
    }

    protected T Open<T>(Action show) where T : ZovFrame
    {
        show();
        game.Run(1);
        return game.Window<T>();
    }
}
