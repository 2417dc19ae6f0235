namespace ZovGame;

/// <summary>The rows of <see cref="Parameter"/> by name. Levels are main levels.</summary>
public static class Parameters
{
    public static int BossChallengeSeconds => Value(1);
    public static int EggChallengeSeconds => Value(2);
    public static int LadderChallengeSeconds => Value(3);
    /// <summary>Diamonds that end the wait of a resonance slot.</summary>
    public static int ResonanceWaitPrice => Value(8);
    public static int RosterSize => Value(16);
    public static int DoubleSpeedAboveLevel => Value(17);
    public static int WheelAboveLevel => Value(18);
    /// <summary>The daily counter that holds the arena's tries.</summary>
    public static int ArenaCounter => Value(21);
    public static int LegendaryWithinDraws => Value(23);
    public static int EpicWithinDraws => Value(24);
    public static int HeroWithinDraws => Value(25);
    /// <summary>In ten thousandths, as is <see cref="DoubleSpeed"/>.</summary>
    public static int NormalSpeed => Value(26);
    public static int DoubleSpeed => Value(27);
    public static int FirstEpicCount => Value(28);
    public static int BatteryGiftAboveLevel => Value(29);
    public static int AutoTeamUpToLevel => Value(30);
    public static int ColumnsFromLevel => Value(31);
    public static int MillisecondsBetweenSpecials => Value(34);

    static int Value(int row) => Parameter.Get(row).Data;
}
