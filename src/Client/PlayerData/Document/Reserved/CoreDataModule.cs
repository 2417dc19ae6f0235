// Nothing asks for protected numbers.

namespace ZovFramework;

public sealed partial class CoreDataModule
{
    public int Get(string key, Xint def, bool isserver = true) => Get<int>(key, def, isserver);
    public float Get(string key, Xfloat def, bool isserver = true) => Get<float>(key, def, isserver);

    /// <summary>
    /// The explicit int lets NoteWrite see a plain number, so a fall still counts in Losses.
    /// Without the type argument this would call itself.
    /// </summary>
    public void Set(string key, Xint value, bool isserver = true) => Set<int>(key, value, isserver);
    public void Set(string key, Xfloat value, bool isserver = true) => Set<float>(key, value, isserver);
}
