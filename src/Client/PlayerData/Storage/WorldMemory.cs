namespace ZovFramework;

/// <summary>
/// The preferences that belong to the player's world rather than to the device.
/// Those of the present world have plain keys; those of the others wait behind the names of their worlds.
/// </summary>
public static class WorldMemory
{
    const string Present = "World";

    /// <summary>How their keys begin.</summary>
    static readonly string[] Entries =
    [
        .. ((StorageKey[])[
            StorageKey.LogicDict, StorageKey.Tutorial, StorageKey.FirstClickSpBtn, StorageKey.TopUpstar, StorageKey.HukeBtnUnclick,
            StorageKey.PromotionsNever, StorageKey.PromotionsLastshowDay, StorageKey.CpOrderIDs]).Select(key => $"{key}"),
        UnsavedChanges.Preference, TestStore.Receipts, GameController.AnnouncedRate, TimeModule.LocalTime, TimeModule.CacheLocalTime,
        BattleSwitches.Auto, BattleSwitches.Fast,
    ];

    static Preferences Preferences => Stage.Current.Preferences;

    /// <param name="plays">False for a player who begins there now, and has nothing to remember.</param>
    public static void Enter(string world, bool plays)
    {
        string last = Preferences.GetText(Present);
        if (world == last) return;
        PutAway(last);
        // What waits without a name is from before the worlds were told apart, and holds wherever the player was by then.
        if (plays) TakeOut(KeysOf(world).Count > 0 ? world : "");
        Preferences.SetText(Present, world);
        Preferences.Save();

        StorageModule.Instance.Forget();
        // A message box under the logos may have asked the guide already.
        LogicModule.Instance.Init();
    }

    static void PutAway(string world)
    {
        KeysOf(world).ForEach(Preferences.Delete);
        foreach (string key in Preferences.Keys.Where(key => Array.Exists(Entries, key.StartsWith)).ToList())
        {
            Preferences.SetText($"{world}/{key}", Preferences.GetText(key));
            Preferences.Delete(key);
        }
    }

    static void TakeOut(string world)
    {
        foreach (string key in KeysOf(world)) Preferences.SetText(key[(world.Length + 1)..], Preferences.GetText(key));
    }

    static List<string> KeysOf(string world) => [.. Preferences.Keys.Where(key => key.StartsWith($"{world}/", StringComparison.Ordinal))];
}
