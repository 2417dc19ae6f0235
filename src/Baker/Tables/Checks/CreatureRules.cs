/*
 * Checks each creature's row for its looks, its body, its skills and the cut-in of its special
 * skill, with a method for each concern. Check first tests the table as a whole: fixed rows, the
 * order of ids and unique names. The methods then take one row at a time and pass nothing to each
 * other. Skills and CutIn both follow SkillGroupArray on to skills, and CutIn goes further, to
 * fire data and displays.
 */
using System.Text.RegularExpressions;

namespace Baker.Tables.Checks;

/// <summary>Heroes and enemies.</summary>
sealed class CreatureRules(Content content) : Rules(content)
{
    const int FirstDustCard = 6900;

    protected override void Check()
    {
        Named<CreatureData>([6001, 6014, 6036]);
        Named<CreatureData>([6201], boss => Expect(!boss.IsDynamic, "this boss never turns round, so it must stand still"));
        // Only a hero is compared with the row above it, so enemies may leave gaps in their ids,
        // while a hero 6015 must follow 6014.
        Neighbours<CreatureData>((above, creature) => Expect(!IsHero(creature.ID) || creature.ID == above.ID + 1, "heroes come first, and count up from 6001"));
        Unique<CreatureData>(creature => English(creature.Name), "another creature has this name");
        Each<CreatureData>(Looks);
        Each<CreatureData>(Body);
        Each<CreatureData>(Skills);
        Each<CreatureData>(CutIn);
        Named<CElementRestrain>([.. Span(1, 6)], element =>
        {
            Length(element.Arr, 7);
            Positive(element.Arr);
        });
    }

    void Looks(CreatureData creature)
    {
        Text(creature.Name, room: 20);
        Text(creature.Desc);
        Shaped(creature.PrefabPath, ".*Animation/ani_prefabs/.+");
        Shaped(creature.BigIconPath, "Images/l_icon/creature_icon/(.*/)?[^/]{3,}");
        Shaped(creature.IconPath, "Images/UI_icon_611/.+");
        Length(creature.pivot, 2);
        Link<CreatureDisplayData>(creature.DieDisplayID);
        Link<CreatureDisplayData>(creature.BornDisplayID);
        // The display itself is among the rows compared, and a tie in priority passes.
        Expect(Get<CreatureDisplayData>(creature.BornDisplayID) is { CreatureAction: "" } born
            && Rows<CreatureDisplayData>().All(other => other.ActionPriority >= born.ActionPriority),
            "this display never ends, so it must have no action and the lowest priority");
    }

    void Body(CreatureData creature)
    {
        Within(creature.ID, 6001, 6999);
        Within(creature.Career, 1, 7);
        // An enemy may have element 0, a hero may not.
        Within(creature.Element, IsHero(creature.ID) ? 1 : 0, 5);
        Within(creature.Rare, 0, 2);
        // The comparisons bind before ==, so both sides are flags that must agree: 6899 with dust
        // fails, and so does 6900 without.
        Expect(creature.DustNum > 0 == creature.ID >= FirstDustCard, $"the creatures from {FirstDustCard} on are dust cards, and no others");
        Length(creature.BondageArray, 0);
        Within(creature.HPScale, 0.0001f, 9_999_999);
        Within(creature.ATKScale, 0.0001f, 9_999_999);
        Within(creature.DEFScale, 0.0001f, 9_999_999);
        OneOf(creature.MaxStar.Value, [2, 4, 6, 8, 10]);
        // Group 12 with 4 stars needs rows 1201 to 1204. The cap of 10 keeps a mistaken MaxStar
        // from asking for a long run of rows.
        foreach (int star in Span(1, Math.Min(creature.MaxStar, 10))) Link<PhysiqueStarData2>(creature.PhysicsGroupID * 100 + star);
        if (!IsHero(creature.ID)) return;
        Link<SuitData>(creature.SuitID);
        Link<PhysiqueScoreData>(creature.ID);
    }

    void Skills(CreatureData creature)
    {
        // Exactly four entries; the last two may be anything here, and MayLink looks at them next.
        Expect(Plain(creature.SkillGroupArray) is [> 0, > 0, _, _], "needs four entries, the special skill and the normal attack first");
        MayLink<SkillGroupData>(creature.SkillGroupArray);
        // Only the first skill of a group is judged.
        SkillData First(int place) => Get<SkillData>(Get<SkillGroupData>(creature.SkillGroupArray[place]).IDArray[0]);
        var (special, normal) = (First(0), First(1));
        Expect(special.Range >= normal.Range, "the normal attack would keep the special skill out of reach", ".SkillGroupArray");
        Expect(special.NeedEnergy > 0 && special.Priority > normal.Priority, "the special skill must need energy and come first", ".SkillGroupArray");
        Expect(normal.NeedEnergy == 0 && normal.CD == 0 && normal.GetEnergy > 0, "the normal attack must always be ready and give energy", ".SkillGroupArray");
        Expect(creature.IsDynamic || normal.Range >= 2.3f, "a creature that can't walk must reach at least 2.3");
    }

    void CutIn(CreatureData creature)
    {
        if (!IsHero(creature.ID)) return;
        var group = Get<SkillGroupData>(creature.SkillGroupArray[0]);
        // A missing fire row gives display 0, and below a missing display row gives an empty
        // action, which the pattern doesn't match.
        var displays = group.IDArray.SelectMany(skill => Get<SkillData>(skill).FireArray).Select(fire => Find<FireData>(fire)?.FireDisplayID.Value ?? 0);
        // Distinct keeps a display shared by several fires from being tested more than once.
        foreach (int id in displays.Append(group.skillFlagDisplayID).Distinct())
            Expect(!Regex.IsMatch(Find<CreatureDisplayData>(id)?.CreatureAction ?? "", "idle|run|attack"),
                $"the special skill's display {id} has an everyday action, which would end its cut-in", ".SkillGroupArray");
    }
}
