/*
 * Shows items in their many shapes: the reward window stopped at chosen moments, the detail
 * windows, and sheets full of icons and cells. The reward screens go through Reveal, which opens
 * the window with stacks from Rewards and lets the game run on. The sheet screens call Sheet for a
 * grid under the frame manager, then Hang a cell in it and call Init on what Hang returns. Both
 * steps need a seated game, so they happen inside the action given to Game.Sit.
 */
namespace Support;

public static class ItemScreens
{
    /// <summary>
    /// Each read builds a new list with new stacks, so changing one stack never touches another,
    /// even where Rewards repeats them. The order matters: Rewards(5) takes the first five, and the
    /// stars screen takes the first six.
    /// </summary>
    static List<ItemObj> Haul =>
    [
        new(3000, 128_400), new(2000, 300), new(6001, 4), new(41011, -1), new(2101, 1), new(2001, 35),
        new(6016, 7, 40), new(41021, 1), new(43003, 2), new(5000, 3),
        new(7000, 12), new(44001, 18), new(44003, 6), new(2103, 1),
    ];

    /// <summary>Stacks of every kind.</summary>
    public static List<ItemObj> Rewards(int count) => [.. Enumerable.Range(0, count).Select(i => Haul[i % Haul.Count])];

    [Screen("reward-1")]
    static Game OneReward(Sitting sitting) => Reveal(sitting, 1, 0.9f);

    [Screen("reward-5")]
    static Game FiveRewards(Sitting sitting) => Reveal(sitting, 5, 4.6f);

    /// <summary>
    /// Fourteen is the length of Haul, so each stack appears exactly once.
    /// </summary>
    [Screen("reward-14")]
    static Game ManyRewards(Sitting sitting) => Reveal(sitting, 14, 12.4f);

    /// <summary>
    /// Thirty goes twice round the fourteen stacks and then takes the first two again.
    /// </summary>
    [Screen("reward-30")]
    static Game TooManyRewards(Sitting sitting) => Reveal(sitting, 30, 20);

    /// <summary>
    /// The same five stacks as in reward-5, stopped while the reveal is still going on.
    /// </summary>
    [Screen("reward-popping")]
    static Game Popping(Sitting sitting) => Reveal(sitting, 5, 0.78f);

    [Screen("reward-flipping")]
    static Game Flipping(Sitting sitting) => Reveal(sitting, 5, 2.23f);

    [Screen("item")]
    static Game Item(Sitting sitting) => Game.Sit(sitting, () =>
    {
        Some.Items(43002, 3);
        ZovFrame.ShowFrame(FrameEnum.ItemFrame, [43002, true, true]);
    });

    [Screen("item-hero")]
    static Game Hero(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.ItemDetailFrame, [new ItemObj(6001, 5)]));

    [Screen("item-currency")]
    static Game Currency(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.ItemDetailFrame, [new ItemObj(2000, 5)]));

    [Screen("battery-gift")]
    static Game Battery(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.GetBatteryFrame));

    [Screen("battery-offer")]
    static Game BatteryOffer(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.GetBatteryADFrame));

    [Screen("icons")]
    static Game Icons(Sitting sitting) => Game.Sit(sitting, () =>
    {
        var sheet = Sheet(Hues.Dusk, new(168), new(6, 100));
        // Only kinds that stand for a single id are taken. The amounts grow as 1 + 3i³, that is 1,
        // 4, 25, 82, so that short and long numbers are both seen.
        var goods = ItemData.All.Where(kind => kind.MinID == kind.MaxID && kind.ItemType != ItemData.ItemEnum.Item)
            .Select((kind, i) => new ItemObj(kind.MinID, 1 + i * i * i * 3));
        // Takes every third hero in order of highest star, eleven at most. The value given to each
        // is its place in this row, 0 to 10, and not the hero's own star.
        var heroes = CreatureData.All.Where(row => row.isHero).OrderBy(row => (int)row.MaxStar)
            .Where((_, i) => i % 3 == 2).Take(11).Select((row, star) => new ItemObj(row.ID, star));
        foreach (var stack in goods.Concat(OnePieceOfEachQuality().Select(id => new ItemObj(id, 1))).Concat(heroes))
            Hang(new IconLoader().On(At.Fill()), sheet).Init(stack, true);
        // Of the values 0 to 10 this keeps 1, 4, 7 and 10, with 12, 48, 84 and 120 as the last
        // argument.
        foreach (var stack in heroes.Where(stack => stack.Value % 3 == 1)) Hang(ItemHero.Make(At.Fill()), sheet).Init(stack.ID, stack.Value, stack.Value * 12);
        // The query numbers the goods before the last six are taken, so these carry the large
        // amounts.
        foreach (var stack in goods.TakeLast(6)) Hang(IconUI.Make(At.Fill()), sheet).Init(stack);
    });

    [Screen("hero-cells")]
    static Game HeroCells(Sitting sitting) => Game.Sit(sitting, () =>
    {
        var sheet = Sheet(Hues.Dusk, new(156), new(20, 48));
        // The last argument climbs by nine from cell to cell: 1, 10, 19 and so on.
        foreach (var (index, hero) in CreatureData.All.Where(row => row.isHero).Index()) Hang(ItemHero.Make(At.Fill()), sheet).Init(hero.ID, 5, index * 9 + 1);
    });

    [Screen("stars")]
    static Game Stars(Sitting sitting) => Game.Sit(sitting, () =>
    {
        var sheet = Sheet(Hues.Cream, new(900, 130), new(24));
        for (int star = 0; star <= 10; star++) Hang(StarParentUI.Make(At.Fill(), 110), sheet).StarByLv(10, star);
        Hang(RewardShow.Make(At.Fill(), cell: 130), sheet).Init(Haul[..6]);
    });

    [Screen("equipment-cells")]
    static Game Equipment(Sitting sitting) => Game.Sit(sitting, () =>
    {
        var sheet = Sheet(Hues.Cream, new(190), new(50));
        HeroModule.Instance.RefreshCreatureList();
        // The same pieces go through four forms of Init. Some.Items is called for a piece just
        // before its second cell, the only one whose Init gets no number and has to find it
        // elsewhere.
        foreach (int id in OnePieceOfEachQuality()) Cell().Init(id, 0);
        foreach (int id in OnePieceOfEachQuality())
        {
            Some.Items(id, 1);
            Cell().Init(id);
        }
        foreach (int id in OnePieceOfEachQuality()) Cell().Init(id, 50);
        foreach (int id in OnePieceOfEachQuality()) Cell().Init(id, 0, FrameEnum.BoxEquipFrame, 43001);

        SingleEquipItem Cell() => Hang(SingleEquipItem.Make(At.Fill()), sheet);
    });

    /// <param name="seconds">Beyond the first one.</param>
    static Game Reveal(Sitting sitting, int count, float seconds)
    {
        var game = Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.GetItemsFrame, [Rewards(count)]));
        game.Run(seconds);
        return game;
    }

    /// <summary>
    /// Gives the first table row of each quality, from the lowest quality up. A quality without a
    /// row is left out.
    /// </summary>
    static IEnumerable<int> OnePieceOfEachQuality() =>
        EquipData.All.GroupBy(row => (int)row.Quality).OrderBy(rows => rows.Key).Select(rows => (int)rows.First().EquipID);

    /// <summary>
    /// The frame manager must already exist, or reading its transform throws.
    /// </summary>
    static Node Sheet(Color ground, Vector2 cell, Vector2 gap) =>
        new("Sheet", At.Fill(), new RoundFill { Color = ground }, new Grid { Cell = cell, Gap = gap, Align = 0.5f, Padding = new(20, 50, 20, 0) })
        { Parent = ZovFrameManager.Instance!.GetTransform(9) };

    /// <summary>
    /// Returns the cell in its own type, so that Init can be called on it straight away, when it
    /// already has its parent.
    /// </summary>
    static T Hang<T>(T cell, Node sheet) where T : Component
    {
        cell.Node.Parent = sheet;
        return cell;
    }
}
