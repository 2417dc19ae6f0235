/*
 * Lists the music as Compose-style methods, not finished pieces: the list is made once, but
 * nothing is composed until a caller invokes an entry, and invoking it again runs the method
 * again.
 */
using Baker.Sound.Music.Fights;
using Baker.Sound.Score;

namespace Baker.Sound.Music;

/// <summary>All the music of the game.</summary>
public static class Songbook
{
    public static IReadOnlyList<Func<Composition>> All { get; } =
    [
        Home.Compose, Meadow.Compose, Desert.Compose, Ice.Compose, Volcano.Compose, Ruins.Compose, Forest.Compose,
        NightCity.Compose, Clouds.Compose, DeepSea.Compose, Clockwork.Compose, Mines.Compose, Forge.Compose,
        Boss.Layer, Stingers.Login, Stingers.Win, Stingers.Defeat, Stingers.GoDown,
    ];
}
