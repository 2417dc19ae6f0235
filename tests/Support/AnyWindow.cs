/*
 * Opens a window of any kind with arguments that suit it, so that one test can go through the
 * whole list. Show calls Prepare, which first brings the game into the state that some windows
 * read, then looks up the arguments. Results need the room of a fight, and the star windows need
 * data left in HeroStarUpModule; the helpers below supply both. Everything is drawn from the
 * current player, so a game must be running before any of it is used.
 */
namespace Support;

/// <summary>Opens whatever window the game has, for what must hold for all of them.</summary>
public static class AnyWindow
{
    /// <summary>
    /// Comes from the keys of the frame table, so a window added there is included without a change
    /// here, and may then need an entry in Arguments.
    /// </summary>
    public static FrameEnum[] All => [.. FrameData.GetKeys()];

    /// <summary>What a window needs to open; one that is not named here opens without arguments.</summary>
    static Dictionary<FrameEnum, object?[]> Arguments => new()
    {
        [FrameEnum.TipsFrame] = ["TIPS", "General_tips"],
        [FrameEnum.ShowAdTips] = ["TIPS", "General_tips", "OK", "cancel", default(AdReason), (string _) => { }],
        [FrameEnum.CostDiamondTips] = ["TIPS", "General_tips", "OK", "cancel", "120", () => { }],
        [FrameEnum.CheckinFrame] = [false, "AnyWindow"],
        [FrameEnum.GetOneCardFrame] = [new List<ItemObj> { new(6016, 3) }, new List<int>()],
        [FrameEnum.GetTenCardFrame] = [Enumerable.Range(6002, 10).Select(hero => new ItemObj(hero, 1)).ToList(), new List<int>()],
        [FrameEnum.HeroNewShowFrame] = [6016, 3],
        [FrameEnum.HeroBuyShowFrame] = [6014, 1, 6],
        [FrameEnum.MailDetailFrame] = [1],
        [FrameEnum.ArenaUpFrame] = [new List<ItemObj> { new(2000, 40) }],
        [FrameEnum.HeroDetailFrame] = [Leader.id, "H"],
        [FrameEnum.HeroCollectFrame] = [Leader],
        [FrameEnum.HeroSkillLvUpFrame] = [Leader.id, (Xint)0, (int)HeroModule.SkillUpLv.main],
        [FrameEnum.HeroBreakThroughFrame] = [LeaderAt(29), LeaderAt(30)],
        [FrameEnum.HeroStarUpAskFrame] = [() => { }],
        [FrameEnum.HeroResonanceAskFrame] = [EventEnum.HERO_RESONANCE, "Resonance_info", LeaderAt(1), LeaderAt(30), "Resonance_success", Leader.id, 1],
        [FrameEnum.HeroResonanceShowFrame] = [LeaderAt(1), LeaderAt(30), "Resonance_success", Leader.id, 1],
        [FrameEnum.StarUpReturnFrame] = [new System.Numerics.BigInteger(1200), 20],
        [FrameEnum.PreBattleFrame] = [NextFight(), FrameEnum.HomeUI],
        [FrameEnum.BattleBottomFrame] = [new float[] { 100 }, ConfigInGame.TaskType.Task_Main],
        [FrameEnum.BattleResultFrame] = [true, new List<ItemObj> { new(2000, 5) }],
        [FrameEnum.BattleResultBossFrame] = [true, new List<ItemObj>(), new Dictionary<int, int>(), 0],
        [FrameEnum.SpTaskDragon] = [ExplorePages.Boss],
        [FrameEnum.SpTaskTower] = [ExplorePages.Ladder],
        [FrameEnum.SpTaskTree] = [ExplorePages.Eggs],
        [FrameEnum.SpTaskUI] = [ExplorePages.Boss],
        [FrameEnum.RateGame] = [FrameEnum.GetBatteryFrame],
        [FrameEnum.SystemTip] = ["General_tips"],
        [FrameEnum.LoadingFrame] = [30f, ""],
        [FrameEnum.LoadingServerFrame] = [0.1f, "Loading"],
        [FrameEnum.ItemFrame] = [43002, true, true],
        [FrameEnum.BoxFrame] = [2101],
        [FrameEnum.BoxEquipFrame] = [43002],
        [FrameEnum.EquipDetailFrame] = [41011, false, 30],
        [FrameEnum.EquipNewShowFrame] = [41011],
        [FrameEnum.EquipUpgradeFrame] = [41011],
        [FrameEnum.EquipUpgradeNextFrame] = [41011, 10, null],
        [FrameEnum.TreeUpGradeFrame] = [ConfigInGame.StartTree1ID],
        [FrameEnum.TreeUpGradingFrame] = [false, ConfigInGame.StartTree1ID, ConfigInGame.StartTree1ID, 3, null],
        [FrameEnum.TreeUpGradeSuccessFrame] = [ConfigInGame.StartTree1ID, ConfigInGame.StartTree1ID, null],
        [FrameEnum.TreeUpGradeFailedFrame] = [ConfigInGame.StartTree1ID, ConfigInGame.StartTree1ID, 3],
        [FrameEnum.PreviewNewTips] = [TreeEntrance.UnlockRow],
        [FrameEnum.ItemDetailFrame] = [new ItemObj(6001, 5)],
        [FrameEnum.GetItemsFrame] = [Enumerable.Range(1, 10).Select(count => new ItemObj(2000, count)).ToList()],
    };

    /// <summary>
    /// Looked up afresh at each use, so it follows the team as it stands; with an empty team
    /// Some.Hero() steps in.
    /// </summary>
    static RealHeroData Leader => DataModule.GetTeamHeroes().FirstOrDefault() ?? Some.Hero();

    /// <summary>What a player has behind him before he sees a window, and what is no part of its opening.</summary>
    public static object?[]? Prepare(FrameEnum kind)
    {
        if (kind is FrameEnum.BattleResultFrame or FrameEnum.BattleResultBossFrame) LeaveARoom();
        // HeroStarUpShowFrame has no entry in Arguments: what it needs reaches it through the
        // module's state alone.
        if (kind is FrameEnum.HeroStarUpAskFrame or FrameEnum.HeroStarUpShowFrame) ConfirmAStar();
        // Arguments is a property, so this builds the whole table anew and evaluates each entry,
        // even for a window that needs none. An entry that throws in the current state would
        // therefore break the opening of every window. An unlisted kind gives null.
        return Arguments.GetValueOrDefault(kind);
    }

    public static ZovFrame Show(FrameEnum kind)
    {
        // An index past the end is taken as a sign of missing arguments, and the new error names
        // the window while keeping the old one inside. Prepare runs within the try, so an index
        // error from there gets the same message.
        try { return ZovFrame.ShowFrame_v2(kind, null, Prepare(kind))!; }
        catch (IndexOutOfRangeException error) { throw new InvalidOperationException($"{kind} needs its arguments in {nameof(AnyWindow)}.", error); }
    }

    /// <summary>
    /// The level is the caller's choice and not the one the hero stands at; pairs such as 29 and 30
    /// serve as before and after.
    /// </summary>
    static HeroDetailUIData LeaderAt(int level) => HeroModule.Instance.GetLevelUpPropertyData(Leader.id, level);

    /// <summary>
    /// Fills the before and after of StarUpEventData for one hero, with hasStarUp as the only
    /// difference between the two requests.
    /// </summary>
    static void ConfirmAStar()
    {
        var stars = HeroStarUpModule.Instance;
        stars.StarUpEventData.beforeData = stars.GetStarUpUIData(Leader.id, hasStarUp: false);
        stars.StarUpEventData.afterData = stars.GetStarUpUIData(Leader.id, hasStarUp: true);
    }

    /// <summary>
    /// Describes a fight on the player's current level with his own team, but doesn't start it:
    /// LeaveARoom loads it, while PreBattleFrame gets it as an argument.
    /// </summary>
    static FightStruct NextFight()
    {
        var fight = FightBuild.DownFloor(DataModule.MainLv);
        fight.herobuildlist = FightBuild.SetHeroBuildList(DataModule.GetTeamList());
        return fight;
    }

    /// <summary>A result reads from the room of the last fight.</summary>
    static void LeaveARoom()
    {
        // A room that is there already will do, so a fight that a test has played itself is not
        // replaced.
        if (GameController.Instance.roomFight != null) return;
        // The order counts: loading makes the room, ending the fight leaves it behind as finished,
        // and the last step returns the game to its main state before a result window opens.
        GameController.Instance.LoadFight(NextFight());
        BattlefieldModule.Instance.EndFight();
        GameController.Instance.ToMainFrameState();
    }
}
