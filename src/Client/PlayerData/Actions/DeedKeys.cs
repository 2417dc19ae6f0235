namespace ZovGame;

/// <summary>
/// Keeps a key deaf while its deed is out: one that takes something from the player until that is saved, every other for the length of a double click.
/// </summary>
sealed class DeedKeys(EventModule actions, CoreDataModule document)
{
    /// <summary>Real seconds.</summary>
    const float GreyAfter = 0.6f;

    readonly Dictionary<Button, Deed> deeds = [];

    double Now => actions.Clock.Real;

    public void Click(Button key, Action click)
    {
        if (deeds.ContainsKey(key)) return;
        var (writes, losses, waiting) = (document.Writes, document.Losses, actions.Waiting);
        click();
        // Nobody knows yet what one that waits will take.
        bool takes = document.Losses > losses || actions.Waiting > waiting;
        if (takes || document.Writes > writes) deeds[key] = new(Now, takes);
    }

    public void EachFrame()
    {
        foreach (var (key, deed) in deeds.ToArray())
        {
            bool isOut = deed.Takes ? actions.IsBehind : Now - deed.Since < Pointer.DoubleClick;
            key.Busy = isOut && Now - deed.Since > GreyAfter;
            if (!isOut) deeds.Remove(key);
        }
    }

    sealed record Deed(double Since, bool Takes);
}
