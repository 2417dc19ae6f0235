namespace ZovGame;

/// <summary>The duels of the last day, those that the player picked and those that the defence had to fight.</summary>
[Template("Prefabs/ui/ArenaBattlerecordFrame")]
public sealed class ArenaBattlerecordFrame : PaperSheet
{
    public required ArenahistoryItem Item;
    public required Scroll List;
    public required Node NoItemTip;

    public PvpHistoryInfoRes? HistoryInfo { get; private set; }

    public Node ItemParent => List.Content!.Node;

    protected override (string Who, string Says)? Quip => ("shade", "ui_arena_history_quip");

    protected override Node Tree() => Frame("ui_arena_records",
        List = Skin.Scroll(At.Inset(10, 84, 10, 44), 14),
        Item = Template.Make<ArenahistoryItem>(),
        NoItemTip = new(nameof(NoItemTip), At.Centre(760, 520),
            Skin.Icon("arena", At.Top(300)).Swaying(), Skin.Words(StringConfig.ArenahistoryTip, 42, At.Bottom(190))));

    public override void Init(object[] objects)
    {
        Item.Node.Active = NoItemTip.Active = false;
        ServerModule.Instance.GetPvpHistory(this.WhileOpen<PvpHistoryInfoRes>(CreatItem), ArenaModule.LogRefusal);
    }

    void CreatItem(PvpHistoryInfoRes reply)
    {
        HistoryInfo = reply;
        NoItemTip.Active = reply.history is null or [];
        Run(ArenaLook.Fill(ItemParent, Item, reply.history ?? [], (cell, duel) => cell.Init(duel)));
    }
}
