namespace Support;

/// <summary>What one press of a key that spends or pays does.</summary>
/// <param name="Given">Puts there what it takes, with prices and prizes of its own. It runs in an action.</param>
/// <param name="Find">Leads to the key that is ready for the press, or to null when the deed can't be done now.</param>
/// <param name="Changes">What one deed costs and gives.</param>
public sealed record Deed(string Name, Action Given, Func<Game, Component?> Find, params (string What, long Count)[] Changes)
{
    /// <summary>The message box with which it ends, if any.</summary>
    public string? Says { get; init; }
    /// <summary>The way to its key takes other deeds or days, so it can't be one of many.</summary>
    public bool Alone { get; init; }

    /// <summary>Nothing in the document says that it was done, but its goods.</summary>
    public bool LeavesNoMark { get; init; }

    public override string ToString() => Name;
}
