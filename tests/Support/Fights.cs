namespace Support;

/// <summary>Fights for tests and pictures: <c>game.StartFight(); game.Win();</c> leaves the game in front of the result window.</summary>
public static class Fights
{
    extension(Game game)
    {
        /// <summary>
        /// The next main level, or the fight that is given, with the main team unless it has its heroes. The line-up window is left out.
        /// </summary>
        public RoomFight StartFight(FightStruct? fs = null, int seed = 1)
        {
            fs ??= FightBuild.DownFloor(DataModule.MainLv);
            fs.Seed ??= seed;
            if (fs.herobuildlist.Count == 0) fs.herobuildlist = FightBuild.SetHeroBuildList(DataModule.GetTeamList());
            GameController.Instance.Prepare(fs);
            GameController.Instance.Begin(fs);
            return GameController.Instance.roomFight!;
        }

        /// <summary>Lets the fight run to its own end and saves the result. True for a win.</summary>
        public bool PlayOut(float limit = 300)
        {
            var room = GameController.Instance.roomFight!;
            game.RunUntil(() => room.Won != null, limit);
            game.Settle();
            return room.Won!.Value;
        }

        /// <summary>Fells every enemy as it comes. A challenge, whose enemies may never end, has its time run out instead.</summary>
        public void Win()
        {
            if (GameController.Instance.Invicible) NoticeTool.Broadcast(NoticeEnum.BOSS_FINASH);
            game.Decide(CreatureType.enimy);
        }

        /// <summary>Fells the heroes. A challenge counts as won all the same.</summary>
        public void Lose() => game.Decide(CreatureType.partner);

        /// <summary>Nobody strikes another blow, until the fight is called off.</summary>
        public void Idle() => game.RunUntil(() =>
        {
            foreach (var creature in BattlefieldModule.Instance.creatures) creature.BusyTime = float.MaxValue;
            return BattlefieldModule.Instance.Decided;
        }, limit: 90);

        /// <summary>Clears the field without a result, and is ready for the next fight: for those who play very many.</summary>
        public void Abandon()
        {
            GameController.Instance.roomFight!.TaskFinish(false);
            GameController.Instance.roomFight.StopAll();
            AppControlModule.Instance.ResetScaleGame(1);
            BattlefieldModule.Instance.EndFight();
            game.Heard.Clear();
            game.Frame();
        }

        void Decide(CreatureType losers)
        {
            game.RunUntil(() =>
            {
                Fell(losers);
                return BattlefieldModule.Instance.Decided;
            });
            game.PlayOut();
        }
    }

    /// <summary>Takes all health from those of a side who are on the field now.</summary>
    public static void Fell(CreatureType side)
    {
        foreach (var creature in Standing(side)) creature.Hp = 0;
    }

    public static List<CreatureRuntimeData> Standing(CreatureType side) =>
        BattlefieldModule.Instance.creatures.FindAll(creature => creature.baseInfo.ctype == side && creature.runtimeState == RuntimeState.Active);
}
