namespace Support;

/// <summary>The whole game without window, sound and waiting, on a clock that is turned by hand.</summary>
public sealed class Game : Headless
{
    /// <summary>A Wednesday at noon: no day and no week ends near it.</summary>
    public static readonly DateTime FirstDay = new(2027, 1, 6, 12, 0, 0, DateTimeKind.Utc);

    Game(Stage stage) : base(stage) { }

    /// <summary>Assets, tables and modules are at hand; no scene is open and nobody is logged in.</summary>
    public static Game Empty()
    {
        var stage = new Stage(FirstDay) { Random = new(1) };
        Boot.Prepare(stage);
        return new(stage);
    }

    public override void Dispose()
    {
        RootModule.restartflag = true;
        base.Dispose();
    }
}
