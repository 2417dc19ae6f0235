using System.Globalization;

namespace Support;

/// <summary>One whole level as the player meets it. Seconds named as the player move the moment: player=1,5,10 gives a row of frames.</summary>
static class FieldScreens
{
    [Screen("fight-level")]
    static Game Level(Sitting sitting)
    {
        var game = Game.Sit(sitting with { Player = "veteran" });
        game.SetOut();
        game.Run(float.TryParse(sitting.Player, CultureInfo.InvariantCulture, out float seconds) ? seconds : 3);
        return game;
    }
}
