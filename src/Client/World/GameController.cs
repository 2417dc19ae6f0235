using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>Leads the world: where the player is, and what the home shows.</summary>
public sealed class GameController : Module<GameController>
{
    static readonly TaskType[] Towers = [TaskType.Task_Dust, TaskType.Fire_Dust, TaskType.Wind_Dust, TaskType.Water_Dust];

    public enum TowerAttribute { none, fire, water, wind }

    /// <summary>The tower that was chosen last.</summary>
    public TowerAttribute TA;

    public void CheckServerErr() => ZovFrame.ShowFrame(FrameEnum.NetTip, [false]);

    /// <summary>Whether a reward of the growth fund can be claimed.</summary>
    public bool CheckFundRedPoint()
    {
        var level = Towers.Sum(tower => DataModule.GetSpTaskLv(tower));
        for (int id = 1; id <= FundFrameData.GetNum() && DataModule.GetFundDataInfo(id) is { } step; id++)
            if (level >= FundFrameData.Get(id).NeedLevel && (!step.Free || DataModule.GrowthFundPay == 1 && !step.Pay)) return true;
        return false;
    }
}
