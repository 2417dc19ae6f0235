// In a fight only buffs change a value.

namespace ZovGame;

public sealed partial class FightValueModule
{
    /// <summary>Has the fighting creature of this id work these kinds out again.</summary>
    public void SetDirty(int heroID, FType[] ftypes) => BattlefieldModule.Instance.SetHeroDirty(heroID, ftypes);
}
