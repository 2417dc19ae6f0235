/*
 * Turns rows of the cost table into amounts per item, and tests, shows or pays them against the
 * player's balances. Sum adds the rows up, Entries matches each item with its kind, and an Entry
 * reads its balance anew whenever asked and pays itself. Paying writes the player's document, so
 * it belongs inside an action that lets writes in.
 */
using ItemEnum = ItemData.ItemEnum;

namespace ZovGame;

/// <summary>Sums up, tests, shows and pays the prices of the cost table.</summary>
public static class CostTool
{
    const int LackColor = 6;

    /// <summary>The amount of each item, in the order in which the row first names it.</summary>
    public static Dictionary<int, int> CostConvert(int id) => Sum([id]);

    public static List<ItemObj> CostToList(int id) => [.. CostConvert(id).Select(entry => new ItemObj(entry.Key, entry.Value))];

    /// <summary>
    /// An id below 1 is refused and leaves the tips as they were. A higher id without a row gives
    /// an empty cost, which counts as affordable.
    /// </summary>
    public static bool CostCanAfford(int id, ref string tips) => id >= 1 && CostCanAfford(CostConvert(id), ref tips);
    public static bool CostCanAfford(List<int> ids, ref string tips) => ids.Count > 0 && CostCanAfford(Sum(ids), ref tips);

    /// <summary><paramref name="tips"/> names the first item that is lacking.</summary>
    public static bool CostCanAfford(Dictionary<int, int> cost, ref string tips)
    {
        var lacking = Entries(cost).FirstOrDefault(entry => entry.IsLacking);
        tips = lacking is null
            ? ""
            : string.Format(LocalModule.Instance.GetValue("tips_lack{0}"), LocalModule.Instance.GetValue(lacking.Kind.Name));
        return lacking is null;
    }

    public static bool CostCanAfford(int id) => id >= 1 && CanAfford(CostConvert(id));

    public static void PayCost(int id, string reason = "") => PayCost(CostConvert(id), reason);

    /// <summary>Pays all of it or nothing.</summary>
    public static void PayCost(Dictionary<int, int> cost, string reason = "")
    {
        // Every entry is tested before the first is paid, since nothing here could take a payment
        // back. The caller gets no result, and a refusal shows only in the log.
        if (!CanAfford(cost)) Log.Error("PayCost支付不起");
        else foreach (var entry in Entries(cost)) entry.Pay();
    }

    public static string CostString(int id) => CostString(CostConvert(id));
    public static string CostString(Dictionary<int, int> cost) =>
        string.Concat(Entries(cost).Select(entry => entry.Kind.TextIcon + AmountText(entry)));

    static Dictionary<int, int> Sum(IEnumerable<int> ids)
    {
        Dictionary<int, int> sum = [];
        // An id below 1 or without a row adds nothing, and Zip drops what the longer array has
        // beyond the shorter. Two rows of 60 of one item become 120, so a balance of 100 fails,
        // though it would cover either row alone.
        foreach (var row in ids.Where(id => id >= 1).Select(id => CostData.GetData(id)).OfType<CostData>())
            foreach (var (item, amount) in row.IDArray.Zip(row.NumArray, (item, amount) => ((int)item, (int)amount)))
                if (item > 0 && amount > 0) sum[item] = sum.GetValueOrDefault(item) + amount;
        return sum;
    }

    static bool CanAfford(Dictionary<int, int> cost) => !Entries(cost).Any(entry => entry.IsLacking);

    static IEnumerable<Entry> Entries(Dictionary<int, int> cost)
    {
        foreach (var (item, amount) in cost)
            if (item >= 1 && amount >= 1 && ItemTools.KindOf(item) is { } kind) yield return new(kind, amount);
    }

    static string AmountText(Entry entry)
    {
        if (entry.Balance is not null)
            return entry.IsLacking ? string.Format(ColorData.Get(LackColor).ColorTextCode, entry.Amount) : $"{entry.Amount}";
        Log.Error("未定义KeyPath");
        return "";
    }

    sealed record Entry(ItemData Kind, int Amount)
    {
        /// <summary>Null for a kind that is counted nowhere.</summary>
        public BigInteger? Balance => Kind.ItemType switch
        {
            ItemEnum.Gold => DataModule.Gold,
            ItemEnum.Exp => DataModule.Exp,
            ItemEnum.Diamond => GrantModule.Instance.Spendable,
            _ when string.IsNullOrEmpty(Kind.KeyPath) => null,
            _ => CoreDataModule.Instance.Get(Kind.KeyPath, 0),
        };

        /// <summary>
        /// Comparing null gives false, so a kind that is counted nowhere never blocks a purchase.
        /// </summary>
        public bool IsLacking => Balance < Amount;

        public void Pay()
        {
            switch (Kind.ItemType)
            {
                case ItemEnum.Gold: DataModule.Gold -= Amount; break;
                // The getter adds ExpCache and the setter empties it: with 10 stored, 5 cached and
                // a price of 12, 3 is stored.
                case ItemEnum.Exp: DataModule.Exp -= Amount; break;
                case ItemEnum.Egg: DataModule.Egg -= Amount; break;
                case ItemEnum.Diamond: DataModule.Diamond -= Amount; break;
                case ItemEnum.Dust: DataModule.Dust -= Amount; break;
                case ItemEnum.Battery: DataModule.Battery -= Amount; break;
                // The balance was read from this same key as an int, so the cast back loses
                // nothing.
                case var _ when Balance is { } balance: CoreDataModule.Instance.Set(Kind.KeyPath, (int)balance - Amount); break;
            }
        }
    }
}
