namespace ZovGame;

/// <summary>The bag keeps nothing itself: its contents are read from the player's document.</summary>
public sealed class BagModule : Module<BagModule>
{
    /// <summary>The kinds of boxes that the machine packs, from <see cref="ItemTools.ID_BoxValue"/> on.</summary>
    public const int boxlength = 3;
    public const string RedPath = "rightlist.bag";
}
