namespace ZovFramework;

/// <summary>
/// The message boxes of the server client. The login begins under the logos, where no window can open, so they wait for the window manager.
/// </summary>
sealed class ServerTips
{
    /// <summary>What the player has still to read, in the order in which it came.</summary>
    readonly List<Tip> unanswered = [];
    ZovFrame? retryBox;

    public bool AnyUnread => unanswered.Count > 0;
    public bool AnyOpen => ZovFrameManager.Instance?.HaveFrame(FrameEnum.TipsFrame) == true;

    public void Show(string text, Action? then)
    {
        // A full disk refuses each upload in the same words, and the shades of so many boxes would black out the game.
        if (unanswered.Find(tip => tip.Text == text) is { } same) same.Then += then;
        else unanswered.Add(new(text) { Then = then });
        ShowHeld();
    }

    public void ShowHeld()
    {
        if (ZovFrameManager.Instance is not { } windows) return;
        for (int i = 0; i < unanswered.Count; i++)
        {
            var tip = unanswered[i];
            if (tip.Box != null && windows.Listed.Contains(tip.Box)) continue;
            // Another dialog's button or a turn of the page closes all boxes, and a quit or a restart must not be lost with them.
            if (tip.Box == null || tip.Then != null) tip.Box = Open(tip.Text, StringConfig.OK, () => Answer(tip));
            else unanswered.RemoveAt(i--);
        }
    }

    public void AskForRetry(Action retry) => retryBox = Open(StringConfig.ErrorNetwork, StringConfig.Retry, retry);

    public void WithdrawRetry() => retryBox.OrNull()?.Hide();

    void Answer(Tip tip)
    {
        unanswered.Remove(tip);
        tip.Then?.Invoke();
    }

    /// <summary>The button closes its own box only: another one may be the player's way to restart or to try again.</summary>
    static ZovFrame? Open(string text, string label, Action then)
    {
        ZovFrame? box = null;
        return box = TipsFrame.Open(StringConfig.Tips, text, new ButtonData(label, Press));

        void Press()
        {
            // It can still be tapped while it fades out.
            if (box == null) return;
            box.Hide();
            box = null;
            then();
        }
    }

    sealed class Tip(string text)
    {
        public string Text => text;
        public Action? Then { get; set; }
        public ZovFrame? Box { get; set; }
    }
}
