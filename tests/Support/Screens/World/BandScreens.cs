namespace Support;

/// <summary>The band, for any of the <see cref="Players"/>.</summary>
public static class BandScreens
{
    [Screen("band")]
    public static Game Band(Sitting sitting) => Game.Sit(sitting);

    /// <summary>In the line-up the third hero is being carried onto the second's place, who hops out of the way.</summary>
    [Screen("band-drag")]
    public static Game Drag(Sitting sitting)
    {
        var game = Game.Sit(sitting);
        game.LineUp();
        game.Carry(from: 2, to: 1);
        game.Run(0.05f);
        return game;
    }
}
