namespace ZovGame;

/// <summary>The tree of bonuses that grows with the total level of the equipment.</summary>
public sealed class EquipTreeModule : Module<EquipTreeModule>
{
    const string RedPath = "bottom.homeui.equipcollision.tree";

    protected override void WhenDestroyed() => RedModule.UnRegist(RedPath);

    public void RedPointInit()
    {
        RedModule.Regist(RedPath, () => DataModule.EquipTreeLv < EquipModule.Instance.GetCanUnlockCount() ? 1 : 0);
        RedModule.Announce(RedPath);
    }
}
