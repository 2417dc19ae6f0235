/*
 * Sends actions to EventModule with few or no arguments and checks that they still have their full
 * effect, which the handlers must then work out from the game's own state. Fights are read from
 * the running room, while the actions in Sent are compared with the entry of the same name in
 * Deeds. The helpers game and errors come from the base class.
 */
namespace Client.Tests;

/// <summary>Actions that are sent with no more than they need: what else the game sends along, it sends for slow lines.</summary>
public sealed class BareActionTests : FightTest
{
    /// <summary>What each is sent with. It costs and gives the same as a press of its key.</summary>
    static readonly Dictionary<string, (EventEnum Action, Func<object[]> With)> Sent = new()
    {
        ["a star"] = (EventEnum.HERO_STARUP, AskedAbout),
        ["a reward for spins"] = (EventEnum.LUCKY_DRAW_GET_ACCUMULATION, () => [44002, 7]),
        ["the harvest for a play"] = (EventEnum.MACHINE_CLICK, () => [new[] { true, true, true }]),
        ["a level's battery"] = (EventEnum.LEVELPASS_BATTERY, () => []),
    };

    /// <summary>
    /// Each name must also occur exactly once in Deeds.All, because the test looks it up there with
    /// Single.
    /// </summary>
    public static TheoryData<string> Names => [.. Sent.Keys];

    static EventModule Actions => EventModule.Instance;

    [Fact]
    public void TheEndOfAFightIsReadFromItsRoom()
    {
        int level = DataModule.MainLv;
        game.StartFight().fs.DropID = ItemTools.ID_Diamond;
        // Read before both actions, so the one diamond expected at the end is what finishing and
        // doubling bring together.
        int diamonds = DataModule.Diamond;

        Actions.HandleEvent(EventEnum.TASK_FINISH, true);
        game.Settle();
        Assert.Equal(level + 1, DataModule.MainLv);

        Actions.HandleEvent(EventEnum.TASK_DOUBLE);
        game.Settle();
        Assert.Equal(diamonds + 1, DataModule.Diamond);
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData(EventEnum.SP_TASK_FINISH, ConfigInGame.TaskType.Task_Coin)]
    [InlineData(EventEnum.DUST_TASK_FINISH, ConfigInGame.TaskType.Task_Dust)]
    public void SoIsThatOfASideMode(EventEnum finish, ConfigInGame.TaskType type)
    {
        Some.Change(() => DataModule.MainLv = 200);
        // The kind of fight has to match the action that ends it, as the action itself says only
        // that it was won.
        game.StartFight(type == ConfigInGame.TaskType.Task_Coin ? GoldChallenge() : FightBuild.DustTask());

        Actions.HandleEvent(finish, true);
        game.Settle();

        Assert.Equal(1, DataModule.GetSpTaskLv(type));
        Assert.Empty(errors);
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void ItBringsWhatAPressOfItsKeyBrings(string name)
    {
        var deed = Deeds.All.Single(deed => deed.Name == name);
        Some.Change(deed.Given);
        var (action, with) = Sent[name];
        // Has to run after Given, since the arguments for a star are chosen from the heroes that
        // the player has by then. It may also prepare a module, so it comes before the balance is
        // read.
        object[] arguments = with();
        var before = Balance.Now;

        Actions.HandleEvent(action, arguments);
        game.Settle();

        // Compared as text, so a failure shows both balances in words.
        Assert.Equal($"{new Balance(deed.Changes)}", $"{Balance.Now - before}");
    }

    [Fact]
    public void TheWheelShowsWhatItsLatestDrawHasBrought()
    {
        Some.Change(Deeds.All.Single(deed => deed.Name == "five spins").Given);
        // Comes after Given, so that this amount stands when the draw is paid for.
        Some.Change(() => DataModule.Diamond = 1000);
        LuckyDrawModule.Instance.Draw(times: 5, success: null, fail: null);
        game.Settle();

        Actions.HandleEvent(EventEnum.LUCKY_DRAW_GET_RESULT);
        game.Run(1);

        Assert.Equal(LuckyDrawModule.Instance.Granted.Count, game.Window<GetItemsFrame>().icons.Count);
        // Without this, a draw that brought nothing would pass the comparison above with 0 icons
        // for 0 items.
        Assert.NotEmpty(LuckyDrawModule.Instance.Granted);
    }

    /// <summary>The newest three heroes, and no argument.</summary>
    static object[] AskedAbout()
    {
        // The keys are texts and are parsed before sorting, because as text "10" would come before
        // "9". With the ids 7, 8, 9 and 10, the hero to be raised is 8, and 9 and 10 are used up
        // for it.
        int[] triplets = [.. DataModule.GetHeroDataDic().Keys.Select(int.Parse).Order().TakeLast(3)];
        // The action takes its heroes from here, which is why the array of arguments can stay
        // empty.
        HeroStarUpModule.Instance.StarUpEventData = new() { upStarHeroId = triplets[0], matidarr = triplets[1..] };
        return [];
    }
}
