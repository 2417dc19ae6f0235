namespace ZovFramework;

/// <summary>The message boxes of the server client. The login begins under the logos, where no window can open, so they wait for the window manager.</summary>
sealed class ServerTips
{
    readonly Queue<(string Text, Action? Then)> held = [];

    public bool AnyOpen => false;

    public void Show(string text, Action? then) => held.Enqueue((text, then));

    public void ShowHeld() { }

    public void AskForRetry(Action retry) { }

    public void WithdrawRetry() { }
}
