/*
 * Passes the facade's reads and writes on to CoreDataModule, choosing the local document where
 * isserver is false. It keeps no state of its own.
 */
namespace ZovGame;

/// <summary>The few ways in which the facade reaches the two documents.</summary>
static class Saved
{
    static CoreDataModule Core => CoreDataModule.Instance;

    public static bool Exists(string key) => Core.Have(key) && !Core.IsCleaned(key);

    public static T Read<T>(string key, T def) => Core.Get(key, def);
    public static T ReadLocal<T>(string key, T def) => Core.Get(key, def, isserver: false);
    /// <summary>
    /// Asks Exists first, so that a cleared record gives null whatever Get would return for it.
    /// </summary>
    public static T? ReadRecord<T>(string key) where T : class => Exists(key) ? Core.Get<T?>(key, null) : null;
    public static Dictionary<string, T> ReadAll<T>(string family) => Core.GetAll<T>(family);

    public static void Write<T>(string key, T value) => Core.Set(key, value);
    public static void WriteLocal<T>(string key, T value) => Core.Set(key, value, isserver: false);

    /// <summary>
    /// An absent entry counts as 0: the first call stores 1, and a negative step counts down
    /// without a lower limit.
    /// </summary>
    public static void Count(string key, int more = 1) => Write(key, Read(key, 0) + more);

    public static void Write<T>(string key, T value, NoticeEnum notice)
    {
        Write(key, value);
        // Only queues the notice; it goes out with ApplyValueChangedToUI.
        DataModule.AddEvent(notice);
    }
}
