/*
 * Checks equipment and what it leads to: hero groups, level prices, bands of attributes, suits and
 * the equipment tree. Check goes table by table, and Piece, Band, Attributes and Tree hold the
 * longer rules. A piece leads through its group to the heroes that wear it, and through its bands
 * to attribute formulas. Those formulas are tried at each of Levels, a range worked out from the
 * equipment and tree tables themselves, so a change to MaxLevel or to the tree's ids also changes
 * how far they are tested.
 */
using System.Text.RegularExpressions;
using ZovGame;
using static ZovGame.FType;

namespace Baker.Tables.Checks;

/// <summary>Equipment, its attributes, suits and the equipment tree.</summary>
sealed class EquipmentRules(Content content) : RewardRules(content)
{
    const int OwnSlots = 3;

    /// <summary>The fight values that equipment can add to.</summary>
    static readonly FType[] Summed =
        [ATK, ATK_UP_P, BIGP_UP_P, ATK_FIRE_UP_P, ATK_WIND_UP_P, ATK_WATER_UP_P, ATK_LIGHT_UP_P, ATK_DARK_UP_P, MAXHP, DEF, ATK_SPEED_UP_P, HP_P, BIG_ATK];

    /// <summary>How often the equipment tree can be gone through.</summary>
    int Cycles => Rows<EquipData>().Sum(piece => piece.MaxLevel) / Rows<EquipTree2Data>().Last().TreeID;

    /// <summary>
    /// Built once, then kept. If the MaxLevels add up to 500 and the last TreeID is 120, Cycles is
    /// 500 / 120 = 4 and the levels run from 0 to at least 5. Take(999) cuts a long range off after
    /// level 998.
    /// </summary>
    IEnumerable<int> Levels => field ??= Span(0, Math.Max(Cycles + 1, Rows<EquipData>().Max(piece => piece.MaxLevel.Value))).Take(Formulas.HighestLevel);

    protected override void Check()
    {
        Each<CreatureGroupData>(group =>
        {
            // All is true for an empty list, so the pattern must first ask for one entry.
            Expect(group.CreatureDArray is [_, ..] && group.CreatureDArray.All(id => IsHero(id)), "must list heroes");
            Link<CreatureData>(group.CreatureDArray);
            Length(group.IconArray, group.CreatureDArray.Length);
        });
        Each<EquipData>(Piece);
        // The key is hero and slot, so with the count of three below a hero has one piece in each
        // of slots 0 to 2. Shared pieces, from slot 3 on, have null for a key.
        Unique<EquipData>(piece => piece.location < OwnSlots ? (Wearers(piece)[0], piece.location) : null, "the hero has another piece in this slot");
        Named<CreatureData>([.. Heroes.Select(hero => hero.ID)], hero =>
        {
            var pieces = Rows<EquipData>().Where(piece => Wearers(piece).Contains(hero.ID)).ToList();
            Expect(pieces.Count(piece => piece.location < OwnSlots) == OwnSlots, "EquipData must have three pieces of this hero's own");
            Expect(pieces.Count(piece => piece.location >= OwnSlots) == 2, "EquipData must have two shared pieces for this hero: the arena carries two");
        });
        Each<CostGroupData>(ladder => Link<CostData>(ladder.CostIDArray));
        Each<ChangeLevelData>(Band);
        Each<SuitData>(suit =>
        {
            Length(suit.AttrArray, 4);
            Link<AttributeData>(suit.AttrArray);
        });
        Attributes();
        Tree();
    }

    int[] Wearers(EquipData piece) => Plain(Get<CreatureGroupData>(piece.CreatureGroupID).CreatureDArray);

    void Piece(EquipData piece)
    {
        Expect(IsKind(piece.EquipID, ItemData.ItemEnum.Equip), "is outside the item range of equipment");
        Text(piece.Name, room: 24);
        Filled(piece.Icon);
        Within(piece.Quality, 0, 3);
        AtLeast(piece.location, 0);
        AtLeast(piece.MaxLevel, 1);
        Expect(Find<CostGroupData>(piece.CostGroupID)?.CostIDArray.Length >= piece.MaxLevel, "must be a row of CostGroupData with a price for every level");
        Link<ChangeLevelData>(piece.ChangeLevelIDArray);
        // Whole division: a MaxLevel of 30 gives 3 and so needs at least four bands, and 39 does
        // too.
        Expect(piece.ChangeLevelIDArray.Length > piece.MaxLevel / 10, "needs a band for every ten levels, and one for the top");
        Reward(piece.RepeatDropID);
        Expect(!Finals(piece.RepeatDropID).Any(id => IsKind(id, ItemData.ItemEnum.Equip)), "a double must not give equipment again");
        Link<CreatureGroupData>(piece.CreatureGroupID);
        Expect(piece.location >= OwnSlots || Wearers(piece).Length == 1, "a piece in slot 0 to 2 belongs to one hero");
    }

    void Band(ChangeLevelData band)
    {
        NoFault(Formulas.Fault(band.CEFomula, Levels, least: 1, most: 1e9));
        Filled(band.AttrFomulaArray);
        Link<AttributeFormulaData>(band.AttrFomulaArray);
        var first = band.AttrFomulaArray[0];
        var last = band.AttrFomulaArray[^1];
        // Ids 101 and 105 at the ends also stand for 102 to 104, which are tested next. A wider
        // gap, or a last row of type MAX, leaves nothing to test.
        if (last - first > 10 || Get<AttributeFormulaData>(last).FTypeNum == (int)MAX) return;
        Expect(Span(band.AttrFomulaArray[0], last).All(id => Find<AttributeFormulaData>(id) is { FTypeNum.Value: not (int)MAX }),
            "ids at most ten apart stand for all between them, and one of those is no attribute");
    }

    void Attributes()
    {
        Each<AttributeFormulaData>(attribute =>
        {
            // MAX passes here but not in Tree: it marks a row that is no attribute.
            Expect(Summed.Append(MAX).Contains((FType)attribute.FTypeNum.Value), "equipment can't add to this fight value");
            Link<A_GenusData>(attribute.FTypeNum);
            Link<ColorData>(attribute.Quality + 10);
            Link<AttributeFormulaData>(attribute.ShowWithArr);
            MayLink<LanguageData>(attribute.Desc);
            Expect(Plain(attribute.ShowWithArr) is var ladder && (ladder is [] || ladder.SequenceEqual(Span(ladder[0], ladder[0] + 2))),
                "a ladder is three ids in a row");
            NoFault(Formulas.Fault(attribute.Formula, Levels, least: 0, most: 3));
        });
        Each<AttributeData>(attribute =>
        {
            Link<A_GenusData>(attribute.FTypeNum);
            Link<ColorData>(attribute.Quality + 10);
            if (IsReduction((FType)attribute.FTypeNum.Value)) Expect(attribute.Value.Value is > 0 and < 1, "a reduction lies between 0 and 1");
            MayLink<LanguageData>(attribute.Desc);
            var style = Get<A_GenusData>(attribute.FTypeNum).Style;
            // In these styles the value isn't an amount but the id of a row, so it is cast to a
            // whole number.
            if (style is A_GenusData.StyleEnum.Buff or A_GenusData.StyleEnum.AttachBuff) Link<BuffData>((int)attribute.Value.Value);
            if (style is A_GenusData.StyleEnum.Skill) Link<SkillData>((int)attribute.Value.Value);
        });
        Each<A_GenusData>(words =>
        {
            Text(words.Desc);
            Expect(TextRules.Placeholders(English(words.Desc)).All(place => place <= 1), "the text may only have the placeholders {0} and {1}");
        });
    }

    /// <summary>Less attack or speed, or less damage taken.</summary>
    static bool IsReduction(FType type) => Regex.IsMatch($"{type}", "^(ATK_.*DOWN_P|DEF_.*UP_P)$");

    void Tree()
    {
        // The rows are passes times nodes: 5 passes of 50 nodes make 250, which is still allowed.
        Last<EquipTree2Data>(_ => Expect(Cycles * Count<EquipTree2Data>() <= 250, "the tree's window would have to build more than 250 rows"));
        // Strictly rising ids make the last TreeID the highest, and Cycles divides by that one.
        Neighbours<EquipTree2Data>((above, node) => AtLeast(node.TreeID, above.TreeID + 1));
        Unique<EquipTree2Data>(node => node.FTypeNum, "only the first node of a fight value counts");
        Each<EquipTree2Data>(node =>
        {
            Positive(node.TreeID);
            Text(node.SubTitle);
            Expect(Summed.Contains((FType)node.FTypeNum.Value), "equipment can't add to this fight value");
            Link<AttributeFormulaData>(node.AttriFormulaID);
            Is(node.FTypeNum, Get<AttributeFormulaData>(node.AttriFormulaID).FTypeNum);
            // NaN, the value of a formula that can't be worked out, isn't equal to 0 and fails
            // too.
            Expect(Formulas.Value(Get<AttributeFormulaData>(node.AttriFormulaID).Formula, 0) == 0, "would pay before the node is bought");
        });
    }
}
