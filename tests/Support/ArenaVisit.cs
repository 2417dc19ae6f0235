namespace Support;

/// <summary>Walks the player through the arena by its keys.</summary>
public static class ArenaVisit
{
    extension(Game game)
    {
        public ArenaFrame EnterArena()
        {
            ZovFrame.ShowFrame(FrameEnum.ArenaFrame);
            return game.InArena();
        }

        /// <summary>The page, once the server has answered all that it asks.</summary>
        public ArenaFrame InArena()
        {
            var page = game.Page<ArenaFrame>();
            game.Settle();
            game.Run(0.8f);
            return page;
        }

        public T Press<T>(Button key) where T : Component
        {
            game.Tap(key);
            game.Settle();
            game.Run(0.8f);
            return game.Stage.Root.GetBelow<T>()!;
        }

        /// <summary>Against the rival with the most points on the first page.</summary>
        public ArenaFrame Duel(bool win)
        {
            var page = game.Page<ArenaFrame>();
            if (!page.Arena_challenge.Active) game.Press<ArenaFrame>(page.ChallengeBtn);
            return game.Duel(page.Rivals.MaxBy(cell => cell.Rival!.Credit)!.challengeBtn, win);
        }

        public ArenaFrame Duel(Button key, bool win)
        {
            game.SetOut(() => game.Tap(key));
            if (win) game.Win(); else game.Lose();
            var result = game.Result<BattleResultFrame>();
            game.Dismiss();
            game.Tap(result.Back2MainBtn_1);
            return game.InArena();
        }

        /// <summary>Closes the tips and the new badge, if any are up.</summary>
        public void Dismiss()
        {
            while (game.Stage.Root.AllBelow<Popup>().LastOrDefault(paper => paper is TipsFrame or ArenaUpFrame) is { } top)
            {
                game.Tap(top.Node.AllBelow<Button>().Last(key => key.Live && key != top.maskbtn));
                game.Run(0.5f);
            }
        }

        /// <summary>Leaves the arena for a while, and comes back.</summary>
        public ArenaFrame StayAway(TimeSpan span)
        {
            ZovFrame.HideAllFrame();
            ZovFrame.ShowFrame(FrameEnum.HomeUI);
            game.Stage.Clock.Skip(span);
            game.Run(1);
            game.Settle();
            var page = game.EnterArena();
            game.Dismiss();
            return page;
        }
    }
}
