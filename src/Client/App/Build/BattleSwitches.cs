namespace ZovGame;

/// <summary>The two switches of <see cref="ConfigInGame"/> that the player sets and the device keeps.</summary>
public static class BattleSwitches
{
    public const string Auto = "AutoSpSkill", Fast = "DoubleSpeed";

    extension(ConfigInGame)
    {
        /// <summary>Heroes fire their special skill by themselves.</summary>
        public static bool AutoSpSkill { get => IsOn(Auto); set => Turn(Auto, value); }
        public static bool DoubleSpeed { get => IsOn(Fast); set => Turn(Fast, value); }
    }

    static bool IsOn(string key) => Stage.Current.Preferences.GetInt(key) == 1;
    static void Turn(string key, bool on) => Stage.Current.Preferences.SetInt(key, on ? 1 : 0);
}
