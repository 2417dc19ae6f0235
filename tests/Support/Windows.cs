namespace Support;

/// <summary>What the player sees of the server client, and can tap.</summary>
public static class Windows
{
    extension(TipsFrame box)
    {
        public Node Key => box.tempbtn.Node.Parent!.Children.Last(child => child.Get<Button>() != null);
    }

    extension(Game game)
    {
        public List<TipsFrame> Boxes => [.. ZovFrameManager.Instance?.Listed.OfType<TipsFrame>() ?? []];

        /// <summary>The untranslated text of each open message box.</summary>
        public List<string> Said => [.. game.Boxes.Select(box => ((TextEx)box.text).storekey)];

        public LoginTips? LoginPanel => game.Stage.Scene.GetBelow<LoginTips>();

        public bool Shows(FrameData.FrameEnum kind) => ZovFrameManager.Instance!.HaveFrame(kind);

        /// <summary>The untranslated sentences that float over the screen.</summary>
        public List<string> Toasts => [.. ZovFrameManager.Instance!.Listed.OfType<SystemTip>().Select(tip => ((TextEx)tip.Title).storekey)];

        public T Window<T>() where T : ZovFrame => ZovFrameManager.Instance!.Listed.OfType<T>().Single();

        /// <summary>Opens a window and waits for it to stand still.</summary>
        public T Open<T>(FrameEnum kind) where T : ZovFrame
        {
            ZovFrame.ShowFrame(kind);
            game.Run(0.5f);
            return game.Window<T>();
        }

        /// <summary>Taps what opens a window and waits for that to stand still.</summary>
        public T Enter<T>(Component door) where T : ZovFrame
        {
            game.Tap(door);
            game.Run(0.5f);
            return game.Window<T>();
        }

        /// <summary>Waits for a message box to stand still, then taps the button of the one on top.</summary>
        public void Answer()
        {
            game.RunUntil(() => game.Boxes.Count > 0, 60);
            game.Run(0.5f);
            game.Tap(game.Boxes[^1].Key);
        }

        /// <summary>Runs through the restart that is about to begin, up to the end of the next login.</summary>
        public void ArriveAgain()
        {
            game.RunUntil(() => game.Stage.Scene.Name == "logo");
            game.Arrive();
        }
    }
}
