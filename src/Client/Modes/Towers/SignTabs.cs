namespace ZovGame;

/// <summary>Tabs that bear a sign instead of a word, for the towers and their boards.</summary>
static class SignTabs
{
    /// <param name="place">Counted from the left, among <paramref name="tabs"/> of one width.</param>
    public static Toggle Make(string icon, int place, int tabs, ToggleGroup group)
    {
        float from = (float)place / tabs, to = (place + 1f) / tabs;
        var at = new Area { AnchorMin = new(from, 0), AnchorMax = new(to, 1), SizeDelta = new(-20, 0) };
        var mark = new Plate { Lacquer = Lacquer.Sun, Radius = 28, Lip = 8 }.On(At.Inset(top: -12));
        return new Toggle { Mark = mark.Node, Group = group }.On(at,
            new Plate { Lacquer = Lacquer.Sand, Radius = 28, Lip = 8, Shadow = false },
            new ToggleSound { On = "ui_tab" }, mark, Skin.Icon(icon, At.Inset(8, 10, 8, 18)));
    }
}
