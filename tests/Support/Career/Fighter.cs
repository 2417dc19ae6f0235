/*
 * Plays the fights of a career through the game's own pages. Road, Challenges, Towers and Arena
 * open a page, let LineUp choose the heroes and hand them to Fight, which sets them in their
 * slots, waits for the decision, adds a Bout and leaves the result window. MeetRivals takes
 * another path: it fetches the arena's rivals and plays each in Spar, with no page and no Bout.
 * Hands carries out the clicks, while the one Random serves both the line-ups and the duels, so an
 * additional draw anywhere changes what follows.
 */
using static ZovGame.ConfigInGame;

namespace Support;

/// <summary>The fights of a career, each from its page through the line-up and the result window back to the page.</summary>
public sealed class Fighter
{
    /// <summary>
    /// Careers up to this number keep their own order in the line-up, and higher ones share the
    /// place behind them.
    /// </summary>
    const int Berserker = 2;
    /// <summary>How far chance may shift a hero's worth when another line-up is tried.</summary>
    const double Whim = 0.35;

    /// <summary>
    /// Ask it for the game each time, as Game below does: Hands puts a new Game in place when the
    /// player quits and returns, and a stored one would be stale.
    /// </summary>
    readonly Hands hands;
    readonly Random chance;
    /// <summary>
    /// Starts at 0, which is no month, so the first visit to the arena collects.
    /// </summary>
    int awardsOfMonth;

    internal Fighter(Hands hands, Random chance)
    {
        this.hands = hands;
        this.chance = chance;
    }

    public List<Bout> Bouts { get; } = [];

    Game Game => hands.Game;
    static GameController World => GameController.Instance;

    /// <param name="again">His best four have just lost.</param>
    public bool Road(bool again = false)
    {
        // The fight button is on the home page, so he has to be there first.
        hands.GoHome();
        hands.Press(Game.Page<HomeUI>().FightBtn);
        return Fight(LineUp(whim: again ? Whim : 0), hurried: false);
    }

    public void Challenges()
    {
        // The count is read anew after each fight, and another try is asked for only once it is
        // down to 0.
        foreach (var mode in ChallengeMode.All.Where(mode => ExplorePages.IsOpen(mode.Page)))
            while (TimeLeftCountModule.Instance.GetCount(mode.Extra.Tries) > 0 || hands.GetsAnotherTry(mode.Extra))
            {
                hands.Do(mode.Show);
                hands.Press(Game.Page<ChallengePage>().FightBtn);
                Fight(LineUp());
            }
        hands.GoHome();
    }

    /// <summary>Each tower until he loses in it, the lowest first.</summary>
    public void Towers(int floors)
    {
        if (!ExplorePages.IsOpen(ExplorePages.Towers)) return;
        hands.Do(DustTaskUI.Show);
        // The floors are one budget for all towers, and only a win uses one up. With 3 floors, two
        // wins and a loss in the first tower leave 1 for the next.
        foreach (var tower in Tower.All.OrderBy(tower => tower.Level).ToArray())
            while (floors > 0 && Climb(tower)) floors--;
        var fund = GrowthFundDataMgr.Instance;
        fund.RefreshCurLv();
        if (fund.GetCurFreeAvailableCount() > 0) hands.Do(() => fund.ClaimAll(paid: false, nameof(Career)));
        hands.GoHome();
    }

    /// <summary>His best four defend. All his tries go against the weakest rival of the first page.</summary>
    public void Arena()
    {
        if (!ExplorePages.IsOpen(ExplorePages.Arena)) return;
        hands.Do(() => ZovFrame.ShowFrame(FrameEnum.ArenaFrame));
        Defend(LineUp());
        for (int tries = ArenaModule.Instance.TriesLeft; tries > 0; tries--)
        {
            var page = Game.Page<ArenaFrame>();
            hands.Do(() => page.ChallengeBtn.Click(Game.Stage.Pointer));
            // The powers come as text and are compared as numbers: "900" is below "1000", though
            // as text it would come after it.
            hands.Press(page.Rivals.Where(cell => cell.Live).MinBy(cell => BigInteger.Parse(cell.Rival!.Spowerdefence))!.challengeBtn);
            Fight(LineUp());
        }
        if (hands.Now.Month != awardsOfMonth) CollectAwards();
        hands.GoHome();
    }

    public List<Duel> MeetRivals()
    {
        hands.Do(() => ZovFrame.ShowFrame(FrameEnum.ArenaFrame));
        Defend(LineUp());
        // Emptied first, so that the list read below can only be the one this press brings.
        ArenaModule.Instance.PvpRivalinfo = null;
        hands.Press(Game.Page<ArenaFrame>().ChallengeBtn);
        var rivals = ArenaModule.Instance.PvpRivalinfo!.rival_list!;
        hands.GoHome();
        return rivals.ConvertAll(Spar);
    }

    /// <summary>The strongest four, those who fight hand to hand in front.</summary>
    List<int> LineUp(double whim = 0, Tower? tower = null)
    {
        // Worth rises by 0.03 a level, so a whim of 0.35 can make up for nearly 12 levels. A
        // number is drawn for each eligible hero even when the whim is 0. DistinctBy keeps the
        // strongest of those with the same c, and as the last sort is stable, heroes of equal rank
        // stay in order of worth. Without a tower, all who are not dispatched are admitted.
        var team = DataModule.GetHeroDataDic().Values
            .Where(hero => !hero.isDisPatch && tower?.Admits(hero) != false)
            .OrderByDescending(hero => Trainer.Worth(hero) + whim * chance.NextDouble())
            .DistinctBy(hero => hero.c).Take(GameController.Slots)
            .OrderBy(hero => Math.Min(hero.career(), Berserker + 1));
        // Filled up with 0 for empty slots, so the list has the same length however few heroes
        // there are.
        return [.. team.Select(hero => hero.id).Concat(new int[GameController.Slots]).Take(GameController.Slots)];
    }

    bool Climb(Tower tower)
    {
        var team = LineUp(tower: tower);
        // A 0 in the first slot means that the tower admits nobody. False ends this tower in
        // Towers, just as a loss does.
        if (team[0] == 0 || tower.Level == DustFightData.GetNum()) return false;
        Game.RunUntil(() => tower.Settled);
        // The attribute must be set before the line-up page is asked for. GoHome sets it back to
        // none.
        Game.Page<DustTaskUI>().OtherTower(World.TA = tower.Attribute);
        hands.Await(World.DustTask2PreBattleFrame);
        return Fight(team);
    }

    void Defend(List<int> team)
    {
        // Needs the arena page to be open. The order counts too: the same four in other slots are
        // set again.
        if (team.SequenceEqual(ArenaModule.Instance.GetDefenceTeam())) return;
        hands.Press(Game.Page<ArenaFrame>().DefenceBtn);
        hands.Press(Arrange(team).FightBtn);
        hands.Do(() => Game.Page<ArenaFrame>());
    }

    void CollectAwards()
    {
        awardsOfMonth = hands.Now.Month;
        var window = hands.Open<ArenaRecordFrame>(() => ZovFrame.ShowFrame(FrameEnum.ArenaRecordFrame));
        Game.Run(0.5f);
        foreach (var award in window.ItemParent.AllBelow<ArenaRewardItem>().Where(award => award.Live && !award.claimed).ToArray())
            hands.Press(award.claimBtn);
    }

    PreBattleFrame Arrange(List<int> team)
    {
        var lineUp = Game.Page<PreBattleFrame>();
        // All wrong slots are cleared before any is filled. To turn 7, 9 into 9, 7, both leave
        // first, so neither hero ever stands in two slots. A slot that should be empty then holds
        // 0 already, and the second loop passes over it.
        foreach (int slot in Enumerable.Range(0, team.Count).Where(slot => lineUp.teamlist[slot] != team[slot] && lineUp.teamlist[slot] != 0))
            lineUp.TeamRemove(slot);
        foreach (int slot in Enumerable.Range(0, team.Count).Where(slot => lineUp.teamlist[slot] != team[slot])) lineUp.TeamAdd(team[slot], slot);
        return lineUp;
    }

    /// <param name="hurried">False on the road, where the lengths of the fights are measured.</param>
    bool Fight(List<int> team, bool hurried = true)
    {
        var lineUp = Arrange(team);
        ConfigInGame.DoubleSpeed = hurried;
        hands.Press(lineUp.FightBtn);
        // Taken while the fight is on, as the outcome and the gold are read from it after the
        // decision.
        var room = World.roomFight!;
        Game.RunUntil(() => BattlefieldModule.Instance.Decided, limit: 600);
        float seconds = BattlefieldModule.Instance.RealTime;
        var result = Game.Page<ResultFrame>();
        Game.Settle();
        bool won = room.Won!.Value;
        int gold = room.BossItemInfo.GetValueOrDefault(ItemTools.ID_Gold);
        // Noted before the offer below is accepted, so Age does not include the time of a play,
        // nor Gold what it brings.
        Bouts.Add(new(hands.Age, room.fs.Type, room.fs.TaskLv, EndsAChapter(room.fs), won, seconds, gold));

        if (result.DoubleRewardBtn_2.Live && hands.Watches(result.adshowcount.reason)) hands.Watch(result.DoubleRewardBtn_2);
        hands.Leave(result);
        // The next deed needs a page to start from, so this waits until the result has given way
        // to another and the fight is over.
        hands.Do(() => Game.RunUntil(() => ZovFrameManager.Instance!.FFrame is not (null or ResultFrame) && !World.IsFight, limit: 60));
        return won;
    }

    /// <summary>
    /// Leaves the fight as soon as it is decided, without a result window. A rival of 1200 against
    /// a team of 1000 gives a Strength of 1.2.
    /// </summary>
    Duel Spar(PvpRivalInfo rival)
    {
        var team = LineUp();
        var arena = ArenaModule.Instance;
        arena.OtherDefenceInfo = rival.def_lineup;
        arena.OtherEquipTreeLv = rival.Iequiptreelv;
        var fight = FightBuild.ArenaFs(rival.def_lineup);
        fight.herobuildlist = FightBuild.SetHeroBuildList(team);
        var room = Game.StartFight(fight, chance.Next());
        Game.RunUntil(() => BattlefieldModule.Instance.Decided, limit: 600);
        Game.Abandon();
        return new(hands.Age, double.Parse(rival.Spowerdefence) / HeroModule.Instance.GetCurTeamPower(team), room.isFinash);
    }

    /// <summary>
    /// True for a main level that is the last there is, or whose successor has another theme. Has
    /// comes first, so that Get is not asked for a level without data.
    /// </summary>
    static bool EndsAChapter(FightStruct fight) => fight.Type == TaskType.Task_Main
        && (!FloorFightData.Has(fight.TaskLv + 1) || FloorFightData.Get(fight.TaskLv + 1).ThemeID.Value != fight.ThemeID);

    /// <param name="Gold">What a challenge has paid.</param>
    public sealed record Bout(TimeSpan Age, TaskType Type, int Level, bool Boss, bool Won, float Seconds, int Gold);

    /// <param name="Strength">The rival's power as a share of the player's own.</param>
    public sealed record Duel(TimeSpan Age, double Strength, bool Won);
}
