using static ItemData.ItemEnum;
using Source = System.Runtime.CompilerServices.CallerArgumentExpressionAttribute;

namespace Baker.Tables.Checks;

/// <summary>The words for rules about item ids and what they unfold into.</summary>
abstract class RewardRules(Content content) : Rules(content)
{
    protected const int Diamonds = 2000;

    const int DeepestReward = 32;

    protected ItemData? KindOf(int id) => Rows<ItemData>().FirstOrDefault(kind => kind.MinID <= id && id <= kind.MaxID);

    protected bool IsKind(int id, ItemData.ItemEnum kind) => KindOf(id)?.ItemType == kind;

    /// <summary>An id that can be granted as it is.</summary>
    protected void Final(int id, bool equipment = false, [Source(nameof(id))] string of = "")
    {
        switch (KindOf(id)?.ItemType)
        {
            case Diamond or Gold or Exp or Battery or Egg or Dust or Material or EquipmentBox or Achieve: break;
            case Box: Link<BoxData>(id, of); break;
            case Equip when equipment: Link<EquipData>(id, of); break;
            case Equip: Expect(false, $"{id} is equipment, whose doubles would not be exchanged here", of); break;
            case Creature: Expect(false, IsDustCard(id) ? OnlyDrawn(id) : $"{id} is no dust card; a hero needs a star behind the id", of); break;
            case CreatureStar:
                Expect(IsHero(id / 100) && id % 100 >= 1 && id % 100 <= Find<CreatureData>(id / 100)?.MaxStar.Value,
                    $"{id} is no hero with a star in reach", of);
                break;
            default: Expect(false, $"{id} is no item that can be granted", of); break;
        }
    }

    protected void Final(Xint[] ids, bool equipment = false, [Source(nameof(ids))] string of = "") => Array.ForEach(ids, id => Final(id, equipment, of));

    /// <summary>A drop, a random pick or a final item, with no dust card in it.</summary>
    protected void Reward(int id, [Source(nameof(id))] string of = "")
    {
        Drawable(id, of);
        foreach (int card in Finals(id).Where(IsDustCard)) Expect(false, OnlyDrawn(card), of);
    }

    /// <summary>The same for the hero draw, which alone knows what to do with a dust card.</summary>
    protected void Drawable(int id, [Source(nameof(id))] string of = "")
    {
        if (IsKind(id, Drop)) Link<DropData>(id, of);
        else if (IsKind(id, ItemData.ItemEnum.Random)) Link<RandomData>(id, of);
        else if (!IsDustCard(id)) Final(id, equipment: true, of);
    }

    protected void MayReward(int id, [Source(nameof(id))] string of = "")
    {
        if (id != 0) Reward(id, of);
    }

    /// <summary>A drop that is unfolded more than once: to be shown, and to be granted.</summary>
    protected void SureDrop(int id, [Source(nameof(id))] string of = "")
    {
        if (IsKind(id, Drop)) Reward(id, of);
        else Link<DropData>(id, of);
        Expect(!Below(id).Any(entry => IsKind(entry, ItemData.ItemEnum.Random)),
            $"{id} has a random part: the player would be shown one thing and get another", of);
    }

    /// <summary>Every id that a reward can lead to, at any depth.</summary>
    protected HashSet<int> Below(int id)
    {
        HashSet<int> found = [];
        for (Stack<int> open = new([id]); open.TryPop(out int next);)
            foreach (int entry in Plain(Entries(next)).Where(found.Add)) open.Push(entry);
        return found;
    }

    protected IEnumerable<int> Finals(int id) => Below(id).Append(id).Where(entry => Entries(entry).Length == 0);

    /// <summary>The most stacks that a reward can give.</summary>
    protected int Stacks(int id, int depth = 0) =>
        depth > DeepestReward ? throw new InvalidDataException($"the reward {id} has no end")
        : Find<DropData>(id) is { } drop ? drop.IDArray.Zip(drop.NumArray,
            (entry, count) => Stacks(entry, depth + 1) * (Combines(entry) ? 1 : count.Value)).Sum()
        : Find<RandomData>(id)?.IDArray.Max(entry => Stacks(entry, depth + 1)) ?? 1;

    static string OnlyDrawn(int card) => $"the dust card {card} gives nothing outside the hero draw";

    bool IsDustCard(int id) => Find<CreatureData>(id)?.DustNum.Value > 0;

    Xint[] Entries(int id) => Find<DropData>(id)?.IDArray ?? Find<RandomData>(id)?.IDArray ?? [];

    bool Combines(int id) => Entries(id).Length == 0 && KindOf(id)?.CanCombine.Value == true;
}
