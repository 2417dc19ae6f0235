// Nobody gains levels in a fight.

namespace ZovGame;

public sealed partial class PhysiqueModule
{
    /// <summary>A hero has gained levels in the middle of a fight.</summary>
    public void Upgrade(int heroID, int tolv) => FightValueModule.Instance.SetDirty(heroID, [FType.ATK, FType.MAXHP]);
}
