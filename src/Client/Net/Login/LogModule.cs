namespace ZovFramework;

/// <summary>The progress lines of the login, for developers. They go to the debug log; the grey line over the screen stays empty.</summary>
public sealed class LogModule : Module<LogModule>
{
    public Text? text;

    public override void Init() => new Node("screen log", new Canvas(),
        text = new Text { Color = new(128, 128, 128) }.On(At.Top(60))).Parent = Node;

    public static void LogScreen(string message) => Instance.Log(message);

    public void Log(string message) => Engine.Log.Debug(message);
}
