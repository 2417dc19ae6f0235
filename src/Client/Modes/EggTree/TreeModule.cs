namespace ZovGame;

/// <summary>The egg tree: three branches that grow a row at a time, by a roll whose chance rises with the eggs put in.</summary>
public sealed class TreeModule : Module<TreeModule>
{
    /// <summary>What a play adds to the eggs that come back from the bin.</summary>
    public const int ExtraEggs = 2;

    public static IReadOnlyList<int> Branches { get; } = [ConfigInGame.StartTree1ID, ConfigInGame.StartTree2ID, ConfigInGame.StartTree3ID];

    public static TreeData RowOf(int startID) => TreeData.Get(DataModule.treeData[startID]);

    public static bool IsTop(TreeData row) => row.NextID < 1;

    public static bool CanFeed(int startID, int eggs) => eggs >= 1 && eggs <= DataModule.Egg && !IsTop(RowOf(startID));

    public static float GetPercentage(int treeID, int inputegg) =>
        inputegg > 0 ? Math.Min((float)inputegg / (int)TreeData.Get(treeID).NeedEgg, 1) : 0;

    public List<int> GetTreeBuffs() => [.. Branches.Select(start => (int)RowOf(start).BuffID).Where(buff => buff > 0)];

    /// <summary>The buff of a branch that still sleeps is only its text, which a fight need not carry.</summary>
    public List<int> FightBuffs() => GetTreeBuffs().FindAll(buff => BuffData.Get(buff).AttrArray.Length > 0);

    public List<ItemObj> CollectEggEvent()
    {
        List<ItemObj> eggs = [new(ItemTools.ID_Egg, DataModule.CollectEgg), new(ItemTools.ID_Egg, ExtraEggs)];
        ItemModule.Instance.GetDrop(eggs);
        DataModule.CollectEgg = 0;
        return eggs;
    }

    /// <summary>Only a failure costs the eggs, and they fall into the bin.</summary>
    public bool UpgradeEvent(int startID, int inputegg, out List<ItemObj>? extradrop)
    {
        var row = RowOf(startID);
        float chance = GetPercentage(row.TreeID, inputegg);
        if (chance < 1 && Stage.Random.NextSingle() >= chance)
        {
            DataModule.Egg -= inputegg;
            DataModule.CollectEgg += inputegg;
            extradrop = null;
            return false;
        }
        DataModule.treeData[startID] = row.NextID;
        extradrop = [new(ItemTools.ID_Egg, row.AddEgg)];
        ItemModule.Instance.GetDrop(extradrop);
        return true;
    }
}
