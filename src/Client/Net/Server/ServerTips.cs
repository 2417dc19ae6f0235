namespace ZovFramework;

/// <summary>
/// The message boxes of the server client. The login begins under the logos, where no window can open, so they wait for the window manager.
/// </summary>
sealed class ServerTips
{
    readonly Queue<(string Text, Action? Then)> held = [];
    ZovFrame? retryBox;

    public bool AnyOpen => ZovFrameManager.Instance?.HaveFrame(FrameEnum.TipsFrame) == true;

    public void Show(string text, Action? then)
    {
        held.Enqueue((text, then));
        ShowHeld();
    }

    public void ShowHeld()
    {
        while (ZovFrameManager.isFrameManagerLoaded && held.TryDequeue(out var tip)) Open(tip.Text, "OK", tip.Then);
    }

    public void AskForRetry(Action retry) => retryBox = Open("ErrorNetwork", "retry", retry);

    public void WithdrawRetry() => retryBox.OrNull()?.Hide();

    /// <summary>The button closes its own box only: another one may be the player's way to restart or to try again.</summary>
    static ZovFrame? Open(string text, string label, Action? then)
    {
        ZovFrame? box = null;
        return box = ZovFrame.ShowFrame_v2(FrameEnum.TipsFrame, null, ["TIPS", text, new ButtonData(label, Press)]);

        void Press()
        {
            // It can still be tapped while it fades out.
            if (box == null) return;
            box.Hide();
            box = null;
            then?.Invoke();
        }
    }
}
