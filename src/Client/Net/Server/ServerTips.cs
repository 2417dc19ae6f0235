namespace ZovFramework;

/// <summary>
/// The message boxes of the server client. The login begins under the logos, where no window can open, so they wait for the window manager.
/// </summary>
sealed class ServerTips
{
    readonly Queue<(string Text, Action? Then)> held = [];
    /// <summary>The open boxes whose button leads somewhere.</summary>
    readonly List<(ZovFrame Box, string Text, Action Then)> unanswered = [];
    ZovFrame? retryBox;

    public bool AnyOpen => ZovFrameManager.Instance?.HaveFrame(FrameEnum.TipsFrame) == true;

    public void Show(string text, Action? then)
    {
        held.Enqueue((text, then));
        ShowHeld();
    }

    public void ShowHeld()
    {
        if (ZovFrameManager.Instance is not { } windows) return;
        // Another dialog's button or a turn of the page closes all boxes, and a quit or a restart must not be lost with them.
        for (int i = 0; i < unanswered.Count; i++)
        {
            if (windows.Listed.Contains(unanswered[i].Box)) continue;
            held.Enqueue((unanswered[i].Text, unanswered[i].Then));
            unanswered.RemoveAt(i--);
        }
        while (held.TryDequeue(out var tip)) OpenTip(tip.Text, tip.Then);
    }

    public void AskForRetry(Action retry) => retryBox = Open(StringConfig.ErrorNetwork, StringConfig.Retry, retry);

    public void WithdrawRetry() => retryBox.OrNull()?.Hide();

    void OpenTip(string text, Action? then)
    {
        if (Open(text, StringConfig.OK, then) is { } box && then != null) unanswered.Add((box, text, then));
    }

    /// <summary>The button closes its own box only: another one may be the player's way to restart or to try again.</summary>
    ZovFrame? Open(string text, string label, Action? then)
    {
        ZovFrame? box = null;
        return box = TipsFrame.Open(StringConfig.Tips, text, new ButtonData(label, Press));

        void Press()
        {
            // It can still be tapped while it fades out.
            if (box == null) return;
            unanswered.RemoveAll(tip => tip.Box == box);
            box.Hide();
            box = null;
            then?.Invoke();
        }
    }
}
