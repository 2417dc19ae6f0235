namespace Support;

/// <summary>Walks the player from home to the line-up of each mode, into the fight and to its result.</summary>
public static class Outing
{
    static GameController World => GameController.Instance;

    extension(Game game)
    {
        public T Page<T>() where T : ZovFrame
        {
            game.RunUntil(() => ZovFrameManager.Instance!.FFrame is T, limit: 200);
            return (T)ZovFrameManager.Instance!.FFrame!;
        }

        /// <summary>By the fight key at home, unless a mode's entry is given.</summary>
        public PreBattleFrame LineUp(Action? enter = null)
        {
            if (enter == null) game.Tap(game.Page<HomeUI>().FightBtn); else enter();
            game.Run(0.7f);
            return game.Page<PreBattleFrame>();
        }

        public BattleBottomFrame SetOut(Action? enter = null)
        {
            game.Tap(game.LineUp(enter).FightBtn);
            var window = game.Page<BattleBottomFrame>();
            game.Run(0.3f);
            return window;
        }

        public T Result<T>() where T : ResultFrame
        {
            var window = game.Page<T>();
            game.Run(1.3f);
            return window;
        }

        public BattleOptionUI Pause()
        {
            var fight = game.Page<BattleBottomFrame>();
            game.Tap(World.Invicible ? fight.OptionBtn2 : fight.OptionBtn);
            game.Run(0.5f);
            return game.Stage.Root.GetBelow<BattleOptionUI>()!;
        }
    }

    public static void ToChallenge() => World.SpTask2PreBattleFrame(SpTaskItemData.All.First());

    public static Action ToTower(GameController.TowerAttribute tower) => () =>
    {
        World.TA = tower;
        World.DustTask2PreBattleFrame();
    };

    /// <summary>Against four weak heroes of rising stars.</summary>
    public static void ToArena()
    {
        var arena = ArenaModule.Instance;
        arena.OtherDefenceInfo = [.. Enumerable.Range(1, 4).Select(place =>
            new UserPvpDefence { id = 6004 + place, lv = 5, star = place, pos = place })];
        arena.OtherInfo = new() { SplayerName = "Barnaby Quince" };
        World.spArenaBattleFrame(arena.OtherDefenceInfo);
    }

    public static void ToDefence() => World.LineUpDefence();

    /// <summary>Gives the player four new heroes of one element, as the team.</summary>
    public static RealHeroData[] Harmony(CreatureElement element, int level = 30)
    {
        RealHeroData[] band = [.. CreatureData.All.Where(row => row.isHero && row.Element == (int)element)
            .Take(4).Select(row => Some.Hero(row.ID, level, 4))];
        Some.Team(band);
        World.CreateFakeCreatures();
        return band;
    }
}
