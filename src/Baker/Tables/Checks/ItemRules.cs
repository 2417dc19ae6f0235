/*
 * Checks that item ids fall into the right ranges of ItemData and that the drops, random picks,
 * index lists, boxes and prices built on them resolve. An ItemData row is a kind that covers the
 * ids from MinID to MaxID, and KindOf and IsKind turn an id into its kind. FixedKinds checks the
 * rows that are named by key, Kind checks each row by itself and against the others, Entries
 * serves both drops and random picks, and Price serves the costs.
 */
using ZovGame;
using static ItemData.ItemEnum;

namespace Baker.Tables.Checks;

/// <summary>The ranges of item ids, drops and prices: everything resolves, nothing runs in circles.</summary>
sealed class ItemRules(Content content) : RewardRules(content)
{
    protected override void Check()
    {
        FixedKinds();
        Each<ItemData>(Kind);
        Each<CreatureData>(creature => Expect(IsKind(creature.ID, Creature), "is outside the item range of creatures"));
        Each<ThemeData>(theme => Expect(IsKind(theme.ThemeID, Theme), "is outside the item range of themes"));

        // Entries lets dust cards stand in a drop, but Reward refuses them at any depth, so this
        // row is held to the stricter rule.
        Named<DropData>([30219], firstGet => Reward(firstGet.DropID));
        Named<DropData>([30002], drop => Expect(Plain(drop.IDArray) is [601406, ..], "must begin with 601406, whom the preview shows"));
        Named<DropData>([30003], drop => Expect(Plain(drop.IDArray) is [603606, ..], "must begin with 603606, whom the preview shows"));
        Each<DropData>(drop =>
        {
            Expect(IsKind(drop.DropID, Drop), "is outside the item range of drops");
            Entries(drop.DropID, drop.IDArray);
            Length(drop.NumArray, drop.IDArray.Length);
            Positive(drop.NumArray);
        });
        Each<RandomData>(pick =>
        {
            Expect(IsKind(pick.RandomID, ItemData.ItemEnum.Random), "is outside the item range of random picks");
            Entries(pick.RandomID, pick.IDArray);
            Length(pick.PArray, pick.IDArray.Length);
            Positive(pick.PArray);
        });
        Each<IndexData>(list =>
        {
            Expect(IsKind(list.IndexID, ItemData.ItemEnum.Index), "is outside the item range of index lists");
            // A list has one entry per theme, so adding a theme means lengthening each list.
            Length(list.IDArray, Count<ThemeData>());
            // An id in the creature range needs a creature row of its own; for other ids a map row
            // or a matching range is enough.
            Expect(Plain(list.IDArray).All(id => Find<ZZZ_MapData>(id) != null || (IsKind(id, Creature) ? Find<CreatureData>(id) != null : KindOf(id) != null)),
                "must list maps, creatures or items");
        });
        Each<BoxData>(box => Reward(box.dropID));

        Each<CostData>(Price);
        Named<CostData>([ConfigInGame.COST_ID_ONE, ConfigInGame.COST_ID_FIVE, ConfigInGame.COST_ID_ONE_HALF, 27050],
            price => Expect(Plain(price.IDArray) is [Diamonds], "must be diamonds alone"));
    }

    void FixedKinds()
    {
        foreach (var (key, type, firstId, path) in new (int, ItemData.ItemEnum, int?, string)[]
        {
            (1001, Diamond, Diamonds, "Idiamond"), (1002, Gold, 3000, ""), (1003, Exp, null, "Iexp"), (1004, Battery, null, "Ibattery"),
            (1006, Egg, 7000, "Iegg"), (1007, Dust, 2001, "Idust"), (1101, CreatureStar, 600100, ""), (1119, Drop, 30000, ""), (1120, Theme, 33030, ""),
            (1125, ItemData.ItemEnum.Random, null, ""), (1126, ItemData.ItemEnum.Index, null, ""),
        })
            Named<ItemData>([key], kind =>
            {
                Is(kind.ItemType, type);
                Is(kind.KeyPath, path);
                // Where firstId is null, the row's MinID is compared with itself, so any start
                // passes.
                Is(kind.MinID.Value, firstId ?? kind.MinID);
                // These kinds stand for a single id, not a range.
                if (type is Diamond or Gold or Egg or Dust) Is(kind.MaxID, kind.MinID);
            });
        Named<ItemData>([1167, 1168, 1169], parcel =>
        {
            Is(parcel.ItemType, EquipmentBox);
            // The key gives the quality: parcel 1167 needs equipment of quality 0, and 1169 of
            // quality 2.
            Expect(Rows<EquipData>().Any(piece => piece.Quality == parcel.typeID - 1167), "there is no equipment of this parcel's quality");
        });
        Last<ItemData>(kind => Expect(kind.typeID == 1000, "row 1000 must be the last"));
        // The lower bound grows with the themes: ten themes make it 12.
        Named<ItemData>([1000], kind => Within(kind.MinID, Count<ThemeData>() + 2, 33030));
        foreach (int id in (int[])[3002, 3003]) ExpectOf<ItemData>(KindOf(id) != null, $"must have a range for the item {id}");
        foreach (var (id, type) in new[] { (2101, Box), (2102, Box), (2103, Box), (3001, Achieve) })
            ExpectOf<ItemData>(IsKind(id, type), $"must have a range of the type {type} for the item {id}");
    }

    void Kind(ItemData kind)
    {
        Text(kind.Name);
        Text(kind.Desc);
        Expect(kind.IconArray is [not "", not ""], "needs two pictures");
        Within(kind.Quality, 0, 3);
        AtLeast(kind.MaxID, kind.MinID);
        // Final splits such an id by 100: 600103 is read as hero 6001 with star 3.
        Expect(kind.MaxID < 100_000 || kind.ItemType is CreatureStar, "an id of six digits would be read as a hero with a star");
        // KindOf takes the first range that fits, so with an overlap the kind of an id would hang
        // on the order of the rows. Both rows of an overlapping pair are reported.
        foreach (var other in Rows<ItemData>().Where(other => other.typeID != kind.typeID))
            Expect(kind.MinID > other.MaxID || kind.MaxID < other.MinID, $"the range overlaps that of row {other.typeID}");
        // Stacks relies on this flag: a kind that combines fills one stack whatever the count,
        // while others take one stack each. Heroes and equipment must not combine.
        if (kind.ItemType is not (Drop or ItemData.ItemEnum.Random or ItemData.ItemEnum.Index or Theme))
            Is(kind.CanCombine.Value, kind.ItemType is not (Creature or CreatureStar or Equip));
        // Looking up MinID is enough, because a box may cover only one id, as checked below.
        if (kind.ItemType is Box) Link<BoxData>(kind.MinID);
        if (kind.ItemType is Achieve) Is(kind.KeyPath, "Iachieve");
        if (kind.ItemType is not (Material or Box or EquipmentBox)) return;
        Is(kind.MaxID, kind.MinID);
        // Item 2101 must have the path IItem2101.
        Is(kind.KeyPath, $"IItem{kind.MinID}");
    }

    void Entries(int reward, Xint[] ids)
    {
        // The parameter is called ids, which names no column, so the column is passed on by hand.
        const string column = ".IDArray";
        Filled(ids, column);
        foreach (int id in ids) Drawable(id, column);
        // Below leaves out its starting id unless an entry leads back to it, so finding it there
        // proves a circle.
        Expect(!Below(reward).Contains(reward), "leads back to this row", column);
    }

    void Price(CostData price)
    {
        Filled(price.IDArray);
        Length(price.NumArray, price.IDArray.Length);
        if (price.CostID != ConfigInGame.COST_ID_ONE_HALF) Positive(price.NumArray);
        else Expect(Plain(price.NumArray) is [0], "the day's first spin is shown as free");
        // A box passes without a picture, while the other kinds need a TextIcon. An id outside all
        // ranges has no kind and fails.
        for (int i = 0; i < price.IDArray.Length; i++)
            Expect(KindOf(price.IDArray[i]) is { ItemType: Box } or { ItemType: Diamond or Gold or Dust or Egg or Material, TextIcon: not "" },
                $"{price.IDArray[i]} can't be paid, or has no picture for the price");
    }
}
