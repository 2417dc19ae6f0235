// No fight takes notes.

namespace ZovGame;

/// <summary>A notebook for one fight: values by name, and the items that were picked up.</summary>
public sealed class FightRecordModule : Module<FightRecordModule>
{
    readonly Dictionary<string, object?> values = [];
    readonly List<Item> picklist = [];

    public void Clear()
    {
        values.Clear();
        picklist.Clear();
    }

    public void Set<T>(string key, T value) => values[key] = value;

    /// <summary>Throws when the value was stored as another type.</summary>
    public T? GetValue<T>(string key, T def) => values.TryGetValue(key, out object? value) ? (T?)value : def;

    public void PlusInt(string key, int value) => Set(key, GetValue(key, 0) + value);
    public void PlusFloat(string key, float value) => Set(key, GetValue(key, 0f) + value);

    public void Pick(Item item) => picklist.Add(item);
    public void Pick(List<Item> list) => picklist.AddRange(list);
    public List<Item> GetPicklist() => picklist;
}
