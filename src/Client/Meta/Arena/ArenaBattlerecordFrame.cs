namespace ZovGame;

/// <summary>The duels of the last day, those that the player picked and those that the defence had to fight.</summary>
[Template("Prefabs/ui/ArenaBattlerecordFrame")]
public sealed class ArenaBattlerecordFrame : ArenaSheet<ArenahistoryItem>
{
    public PvpHistoryInfoRes? HistoryInfo { get; private set; }

    protected override (string Who, string Says)? Quip => ("shade", "ui_arena_history_quip");

    protected override Node Tree() => Sheet("ui_arena_records", "fight", StringConfig.ArenahistoryTip);

    public override void Init(object[] objects) =>
        ServerModule.Instance.GetPvpHistory(this.WhileOpen<PvpHistoryInfoRes>(CreatItem), ArenaModule.LogRefusal);

    void CreatItem(PvpHistoryInfoRes reply)
    {
        HistoryInfo = reply;
        Fill(reply.history, (cell, duel) => cell.Init(duel));
    }
}
