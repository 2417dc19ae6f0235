/*
 * Gives tests of whole fights a game at home, short names for its modules, and builders for the
 * fights they play. Waves, Duel and GoldChallenge return a FightStruct that a test then starts
 * itself. While a test lives, lines logged as errors are gathered in errors; this class only
 * collects them and leaves the check to the test.
 */
namespace Client.Tests;

/// <summary>A new player at home with a band of four, and the words that tests of whole fights share.</summary>
public abstract class FightTest : IDisposable
{
    protected readonly Game game = Game.Home();
    protected readonly List<string> errors = [];

    /// <summary>
    /// Field initializers run before this body, so errors logged while the game starts are not
    /// gathered.
    /// </summary>
    protected FightTest() => Log.Written += Note;

    protected static GameController World => GameController.Instance;
    protected static BattlefieldModule Field => BattlefieldModule.Instance;
    protected static ZovFrameManager Manager => ZovFrameManager.Instance!;
    protected static List<CreatureRuntimeData> Heroes => Fights.Standing(CreatureType.partner);
    protected static List<CreatureRuntimeData> Enemies => Fights.Standing(CreatureType.enimy);

    public void Dispose()
    {
        // Log outlives the test, so without this step the handler would stay attached and keep
        // this instance alive.
        Log.Written -= Note;
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>The next main level with waves of these sizes, of monsters that outlast any test.</summary>
    protected static FightStruct Waves(params int[] sizes)
    {
        var fight = FightBuild.DownFloor(DataModule.MainLv);
        int monster = fight.GetSingleEnimy()[0];
        // The row belongs to the kind of monster, so every monster of that kind gets these scales.
        Planted.Row(CreatureData.Get(monster), row =>
        {
            row.HPScale = 1000f;
            row.ATKScale = 0.001f;
        });
        fight.enimybuildlist = [.. sizes.Select(size =>
            Enumerable.Range(0, size).Select(area => new CreatureBuild { creatureid = monster, lv = 1, star = 1, posID = area }).ToList())];
        return fight;
    }

    /// <summary>A duel against copies of the band, standing in the opposite order.</summary>
    protected static FightStruct Duel()
    {
        // Turns the order round: slot 0 gets position Slots, slot 1 the one below it. The rivals
        // are also stored in ArenaModule on the next line.
        var rivals = DataModule.GetTeamList().Select((id, slot) => UserPvpDefence.Of(id, GameController.Slots - slot)!).ToList();
        return FightBuild.ArenaFs(ArenaModule.Instance.OtherDefenceInfo = rivals);
    }

    /// <summary>
    /// An item with BattleID 0 is skipped before its fight row is looked up, and First throws if no
    /// item has this mode.
    /// </summary>
    protected static SpTaskItemData Stage(ConfigInGame.TaskType mode) =>
        SpTaskItemData.All.First(item => item.BattleID != 0 && SpTaskFightData.Get(item.BattleID).TaskType == (int)mode);

    protected static FightStruct GoldChallenge()
    {
        var item = Stage(ConfigInGame.TaskType.Task_Coin);
        return FightBuild.Sptask(item.BattleID, item.Page, item.DayCountLimitIndex, ConfigInGame.TaskType.Task_Coin, isBoss: true);
    }

    /// <summary>
    /// The returned list keeps growing with later notices, so call this before the action that
    /// should be heard.
    /// </summary>
    protected static List<object[]> Hear(NoticeEnum notice)
    {
        List<object[]> heard = [];
        NoticeTool.RegisterNotice(notice, (_, objects) => heard.Add(objects));
        return heard;
    }

    void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error) errors.Add(line);
    }
}
