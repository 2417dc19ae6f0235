namespace Engine.Tests;

/// <summary>A bare stage for each test, and a list of what happened on it.</summary>
public abstract class StageTest : IDisposable
{
    protected readonly Headless Game = new(new Stage(new DateTime(2027, 1, 6, 12, 0, 0, DateTimeKind.Utc)) { Random = new(1) });
    protected readonly List<string> Heard = [];

    public virtual void Dispose() => Game.Dispose();

    protected Node Hang(params ReadOnlySpan<Thing?> content) => new("node", content) { Parent = Game.Stage.Scene };

    protected T Hang<T>(T part) where T : Component => Hang([part]).Get<T>()!;

    /// <summary>What was heard since the last call.</summary>
    protected string[] News()
    {
        string[] all = [.. Heard];
        Heard.Clear();
        return all;
    }
}
