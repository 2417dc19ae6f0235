/*
 * Builds the arena pictures by playing the game up to the wanted window and handing it back. Gate
 * seats the player and opens the arena page; the other screens start from it, mostly through
 * Press, which taps one button of that page. History and Awards first build their empty
 * counterparts and then fill the open window with made-up rows. ScreenAttribute.All finds these
 * private methods by reflection and keys them by screen name, so a name must be unique in the
 * assembly and the signature must stay Sitting to Game.
 */
namespace Support;

/// <summary>The arena's page with its panels, and its three windows.</summary>
static class ArenaScreens
{
    [Screen("arena")]
    static Game Gate(Sitting sitting)
    {
        var game = Game.Sit(sitting);
        game.EnterArena();
        return game;
    }

    [Screen("arena-rivals")]
    static Game Rivals(Sitting sitting) => Press(Gate(sitting), page => page.ChallengeBtn);

    /// <summary>A duel to its end, in a row of frames: <c>./shot duel x.png player=veteran at=0,2,4,6,8,12</c></summary>
    [Screen("duel")]
    static Game Duel(Sitting sitting)
    {
        // The rivals window has to be open first, because the duel is started by tapping the
        // button of its first rival.
        var game = Rivals(sitting);
        game.SetOut(() => game.Tap(game.Page<ArenaFrame>().Rivals[0].challengeBtn));
        game.Run(sitting.Moment ?? 5);
        return game;
    }

    [Screen("arena-rules")]
    static Game Rules(Sitting sitting) => Press(Gate(sitting), page => page.InfoBtn);

    [Screen("arena-history-empty")]
    static Game NoHistory(Sitting sitting) => Press(Gate(sitting), page => page.HistoryInfoBtn);

    [Screen("arena-history")]
    static Game History(Sitting sitting)
    {
        var game = NoHistory(sitting);
        // The rows are put straight into the window that NoHistory opened, so the tip for an empty
        // list has to be hidden by hand.
        var window = game.Stage.Root.GetBelow<ArenaBattlerecordFrame>()!;
        window.NoItemTip.Active = false;
        // Up to seven of the last rankers pose as past opponents, and the index varies the rows:
        // even ones are won, the fourth cannot be avenged, and the credit runs from 12 to 18. The
        // age is 300 + index * 11,000 seconds, so the first fight is five minutes old and the
        // seventh 66,300 seconds, a little over 18 hours.
        foreach (var (index, rival) in game.Page<ArenaFrame>().Pvptopinfo!.rankers!.TakeLast(7).Index())
        {
            var cell = window.Item.Copy(window.ItemParent);
            cell.Node.Active = true;
            cell.Init(new()
            {
                RplayerName = rival.SplayerName,
                Rpowerdefence = rival.Spowerdefence,
                Rdeflineup = rival.Lineup!,
                Rrank = ArenaModule.Instance.BadgeOf(rival.Credit),
                battle_time = (int)TimeModule.Instance.CurSeverTimeStamp() - 300 - index * 11_000,
                battle_result = index % 2 == 0,
                revengeable = index != 3,
                credit_diff = 12 + index,
            });
        }
        game.Run(0.5f);
        return game;
    }

    [Screen("arena-awards-empty")]
    static Game NoAwards(Sitting sitting) => Press(Gate(sitting), page => page.RewardBtn);

    [Screen("arena-awards")]
    static Game Awards(Sitting sitting)
    {
        var game = NoAwards(sitting);
        var window = game.Stage.Root.GetBelow<ArenaRecordFrame>()!;
        window.NoItemTip.Active = false;
        // Two seasons give both states of a row: 12 is still to be claimed, and 11 counts as
        // claimed because it is below 12.
        foreach (var (season, badge) in ((int, ArenaRank)[])[(12, ArenaRank.Get(7)), (11, ArenaRank.Get(3))])
        {
            var cell = window.Item.Copy(window.ItemParent);
            cell.Node.Active = true;
            cell.Init(new()
            {
                season = season,
                title = badge.Name,
                credit = badge.Point + 14,
                claimed = season < 12,
                SeasonRewards = [.. badge.SeasonRewards.Select(id => id.Value)],
                SeasonRewardsNum = [.. badge.SeasonRewardsNum.Select(amount => amount.Value)],
            });
        }
        game.Run(0.5f);
        return game;
    }

    [Screen("arena-badge")]
    static Game Badge(Sitting sitting) => Turning(sitting, 2);

    [Screen("arena-badge-turning")]
    static Game HalfTurned(Sitting sitting) => Turning(sitting, 0.73f);

    /// <summary>
    /// The credit is set to the badge's own threshold before the window opens, so that the player's
    /// standing agrees with the badge shown. The seconds choose the moment of the turn: 0.73
    /// catches it midway, 2 comes later.
    /// </summary>
    static Game Turning(Sitting sitting, float seconds)
    {
        var game = Gate(sitting);
        var badge = ArenaRank.Get(7);
        ArenaModule.Instance.UserPvpStatus!.credit = badge.Point;
        ArenaUpFrame.Show([new(2000, badge.RankRewards.Value)]);
        game.Run(seconds);
        return game;
    }

    /// <summary>
    /// The button is picked by a function because the page exists only once the game has entered
    /// the arena.
    /// </summary>
    static Game Press(Game game, Func<ArenaFrame, Button> key)
    {
        game.Press<ArenaFrame>(key(game.Page<ArenaFrame>()));
        return game;
    }
}
