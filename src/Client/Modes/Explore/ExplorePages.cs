namespace ZovGame;

/// <summary>Names for the rows of <see cref="SpTaskUIData"/> that have a card in the hub.</summary>
public static class ExplorePages
{
    public const int Boss = 3, Ladder = 4, Eggs = 5, Errands = 6, Towers = 8, Rogue = 9, Arena = 10;

    /// <summary>The name of the side mode that opened last.</summary>
    public static string Newest => GameController.spTaskUIIDTable.Where(IsOpen)
        .Select(page => SpTaskUIData.Get(page)).MaxBy(row => (int)row.UnlockLevel)?.Title ?? "";

    public static bool IsOpen(int page) => SpTaskUIData.Get(page).UnlockLevel < DataModule.MainLv;
}
