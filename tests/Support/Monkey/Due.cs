namespace Support;

/// <summary>The least and the most by which each item may change, by its id. Heroes count by their creature.</summary>
sealed class Due
{
    /// <summary>More than any deed gives or takes.</summary>
    public const long Plenty = 1_000_000_000;

    readonly Dictionary<int, (long Least, long Most)> bounds = [];
    readonly Dictionary<int, long> prices = [];

    public IEnumerable<int> Items => bounds.Keys;

    public (long Least, long Most) this[int item] => bounds.GetValueOrDefault(item);

    /// <summary>What a stack adds to the count of its item.</summary>
    public static int CountOf(ItemObj stack) => stack.ItemType switch
    {
        ItemData.ItemEnum.Exp => 0,
        ItemData.ItemEnum.Creature => CreatureData.Get(stack.ID).DustNum == 0 ? 1 : 0,
        _ => Math.Max(stack.Value, 0),
    };

    public void Allow(int item, long least, long most) => bounds[item] = (this[item].Least + least, this[item].Most + most);

    public void Charge(int cost)
    {
        foreach (var (item, amount) in CostTool.CostConvert(cost)) Charge(item, amount);
    }

    public void Charge(int item, int amount)
    {
        Allow(item, -amount, -amount);
        prices[item] = Price(item) + amount;
    }

    public long Price(int item) => prices.GetValueOrDefault(item);

    /// <summary>An item, or whatever a drop may unfold to.</summary>
    public void Owe(int id, int count = 1, bool sure = true)
    {
        if (id < 1 || count < 1) return;
        if (ItemTools.IsDropID(id))
            foreach (var (inner, each) in DropData.Get(id).IDArray.Zip(DropData.Get(id).NumArray)) Owe(inner, count * each, sure);
        else if (ItemTools.IsRandomID(id))
            foreach (int inner in RandomData.Get(id).IDArray) Owe(inner, count, sure: false);
        else if (ItemTools.IsIndexID(id)) Owe(IndexData.Get(id).IDArray[0], count, sure);
        else if (ItemTools.IsEquipID(id))
        {
            Allow(id, 0, 1);
            Owe(EquipData.Get(id).RepeatDropID, count, sure: false);
        }
        else
        {
            var stack = new ItemObj(id, count);
            // Beside a bare creature stands its star, and no count.
            int amount = CountOf(stack) * (ItemTools.IsHeroStarID(id) ? count : 1);
            Allow(stack.ID, sure ? amount : 0, amount);
            if (stack.ItemType == ItemData.ItemEnum.Creature) Allow(ItemTools.ID_Dust, 0, count * (int)CreatureData.Get(stack.ID).DustNum);
        }
    }
}
