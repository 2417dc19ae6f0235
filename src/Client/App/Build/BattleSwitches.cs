namespace ZovGame;

/// <summary>The two switches of <see cref="ConfigInGame"/> that the player sets and the device keeps.</summary>
public static class BattleSwitches
{
    extension(ConfigInGame)
    {
        /// <summary>Heroes fire their special skill by themselves.</summary>
        public static bool AutoSpSkill { get => IsOn("AutoSpSkill"); set => Turn("AutoSpSkill", value); }
        public static bool DoubleSpeed { get => IsOn("DoubleSpeed"); set => Turn("DoubleSpeed", value); }
    }

    static bool IsOn(string key) => Stage.Current.Preferences.GetInt(key) == 1;
    static void Turn(string key, bool on) => Stage.Current.Preferences.SetInt(key, on ? 1 : 0);
}
