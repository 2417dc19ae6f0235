using static ZovGame.DataModule;
using static ZovGame.Saved;

namespace ZovGame;

/// <summary>
/// Gold and box units on their way from a tap to the server. They stay in the local caches until a save has succeeded,
/// and the part that a save has already folded into the server's document is remembered, so that it counts once however the save ends.
/// </summary>
sealed class MachinePurse
{
    public const int Kinds = 3;

    readonly (string Stored, string Cache, string Folded)[] boxKeys =
        [.. Enumerable.Range(0, Kinds).Select(kind =>
            (CombineKey(Key_BoxValue, kind), CombineKey(Key_BoxValueCache, kind), CombineKey("DBoxValueFolded", kind)))];

    /// <summary>Gold that no tap collected goes past the caches, straight into the server's document.</summary>
    public static void Pour(BigInteger gold)
    {
        NoticeTool.Broadcast(NoticeEnum.HARVESTGROUND_GM);
        Write(Key_Gold, $"{BigInteger.Parse(Read(Key_Gold, "0")) + gold}", NoticeEnum.GOLD);
    }

    /// <summary>The units of a kind that were collected and not yet handed out.</summary>
    public double Boxes(int kind) => Read(boxKeys[kind].Stored, 0.0) + Unfolded(kind);

    /// <summary>Tells nobody: the counter moves when the coins have flown there.</summary>
    public void Add(BigInteger gold, List<double> boxes)
    {
        WriteLocal(Key_GoldCache, $"{DataModule.GoldCache + gold}");
        foreach (var (keys, units) in boxKeys.Zip(boxes)) WriteLocal(keys.Cache, ReadLocal(keys.Cache, 0.0) + units);
    }

    public void Fold()
    {
        Write(Key_Gold, $"{DataModule.Gold}");
        DataModule.GoldFolded = DataModule.GoldCache;
        foreach (var (kind, keys) in boxKeys.Index())
        {
            Write(keys.Stored, Boxes(kind));
            WriteLocal(keys.Folded, ReadLocal(keys.Cache, 0.0));
        }
    }

    /// <summary>Hands out the whole units of what is folded; fractions stay.</summary>
    public List<ItemObj> TakeBoxes(int times)
    {
        List<ItemObj> items = [];
        foreach (var (kind, keys) in boxKeys.Index())
        {
            double units = Read(keys.Stored, 0.0);
            if (units is not > 1) continue;
            items.Add(new(ItemTools.ID_BoxValue + kind, (int)units * times));
            Write(keys.Stored, units - (int)units);
        }
        return items;
    }

    public void DropFolded()
    {
        foreach (var (kind, keys) in boxKeys.Index())
        {
            WriteLocal(keys.Cache, Unfolded(kind));
            WriteLocal(keys.Folded, 0.0);
        }
        var rest = DataModule.GoldCache - DataModule.GoldFolded;
        DataModule.GoldFolded = 0;
        DataModule.GoldCache = rest;
    }

    double Unfolded(int kind) => Math.Max(ReadLocal(boxKeys[kind].Cache, 0.0) - ReadLocal(boxKeys[kind].Folded, 0.0), 0);
}
