namespace ZovGame;

/// <summary>A sheet of the arena that lists what the server answers, or shows the empty stands.</summary>
public abstract class ArenaSheet<TCell> : PaperSheet where TCell : Component
{
    public required TCell Item;
    public required Scroll List;
    public required Node NoItemTip;

    public Node ItemParent => List.Content!.Node;

    /// <param name="icon">It stands in the empty arena, above the sentence of <paramref name="emptyKey"/>.</param>
    protected Node Sheet(string titleKey, string icon, string emptyKey)
    {
        var gate = Skin.Picture(Stage.Current.Assets.Sprite("Images/Arena/gate"), At.Spot(Anchor.Bottom, 880, 717, y: 358));
        var tree = Frame(titleKey,
            List = Skin.Scroll(At.Inset(10, 84, 10, 44), 18),
            Item = Template.Make<TCell>(),
            NoItemTip = new(nameof(NoItemTip), At.Centre(880, 820, y: 60),
                Slot.Cameo(At.Top(600), radius: 36, gate),
                Skin.Icon(icon, At.Spot(Anchor.Top, 170, 170, y: -490)).Swaying(),
                Skin.Words(emptyKey, 42, At.Bottom(190, 0, 40))));
        Item.Node.Active = NoItemTip.Active = false;
        return tree;
    }

    protected void Fill<TEntry>(List<TEntry>? entries, Action<TCell, TEntry> show)
    {
        NoItemTip.Active = entries is null or [];
        Run(ArenaLook.Fill(ItemParent, Item, entries ?? [], show));
    }
}
