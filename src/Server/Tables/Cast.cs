using System.Collections.Concurrent;
using ZovGame;

namespace Server;

/// <summary>What the tables say about heroes: who can exist, and how a believable band of them looks.</summary>
static class Cast
{
    const int LowestLevel = 14, HighestLevel = 364, VeteransTreeLevel = 45, GearLevelsInBand = 10;
    /// <summary>The first levels of a piece come cheap.</summary>
    const double GearCurve = 0.8;
    /// <summary>The later levels come faster.</summary>
    const double LevelCurve = 1.2;

    // The formula is a text that is worked out anew each time, and every new world needs hundreds of powers.
    static readonly ConcurrentDictionary<(int Level, int Star, int Rare), int> Powers = [];
    static readonly ConcurrentDictionary<(string Formula, int Level), int> PiecePowers = [];

    /// <summary>The rows of the equipment tree come round again and again, until every piece is at its last level.</summary>
    public static int HighestTreeLevel => field > 0 ? field
        : field = EquipData.All.Sum(piece => piece.MaxLevel.Value) * EquipTree2Data.GetNum() / EquipTree2Data.GetKeys()[^1];

    static CreatureData[] Heroes => field ??= [.. CreatureData.All.Where(creature => creature.isHero.Value)];

    /// <summary>By wearer, in the order of a line-up's five levels.</summary>
    static ILookup<int, EquipData> Pieces => field ??= EquipData.All.OrderBy(piece => piece.location.Value)
        .SelectMany(
            piece => CreatureGroupData.Get(piece.CreatureGroupID).CreatureDArray, (piece, wearer) => (Piece: piece, Wearer: wearer.Value))
        .ToLookup(worn => worn.Wearer, worn => worn.Piece);

    static int HighestGearLevel => field > 0 ? field : field = EquipData.All.Max(piece => piece.MaxLevel.Value);

    public static bool IsHero(int creature) => CreatureData.Has(creature) && CreatureData.Get(creature).isHero.Value;

    public static bool IsFace(string icon) => CreatureData.All.Any(creature => creature.BigIconPath == icon);

    public static string FaceOf(int creature) => CreatureData.Get(creature).BigIconPath;

    public static bool CanExist(LineupHero hero) => IsHero(hero.id)
        && hero.star >= 1 && hero.star <= CreatureData.Get(hero.id).MaxStar && CreatureLevelData.Has(hero.lv)
        && new[] { hero.equip1, hero.equip2, hero.equip3, hero.artifact1, hero.artifact2 }.Max() <= HighestGearLevel;

    /// <summary>Four heroes of a player between newcomer (standing 0) and veteran (1); veterans field the rarer ones.</summary>
    public static Lineup Band(double standing, Random chance, CreatureElement? element = null)
    {
        LineupHero[] heroes =
        [
            .. Heroes.Where(creature => element == null || creature.Element == (int)element)
                .OrderBy(creature => Math.Abs(creature.Rare - 2 * standing) + 2 * chance.NextDouble())
                .Take(Lineup.Slots)
                .OrderBy(creature => creature.Range.Value)
                .Select((creature, slot) => Recruit(creature, slot + 1, standing, chance)),
        ];
        return Band(heroes);
    }

    public static Lineup Band(LineupHero[] heroes) => new(heroes, heroes.Sum(PowerOf));

    /// <summary>The same heroes, grown or shrunk until no step would bring them nearer to this power.</summary>
    public static Lineup Trained(Lineup band, int power)
    {
        Func<LineupHero, LineupHero> step = band.Power < power ? Grow : Shrink;
        while (true)
        {
            var next = Band(Array.ConvertAll(band.Heroes, hero => step(hero)));
            if (Math.Abs(next.Power - power) >= Math.Abs(band.Power - power)) return band;
            band = next;
        }
    }

    public static int UsualLevel(double standing) => (int)double.Lerp(LowestLevel, HighestLevel, Math.Pow(standing, LevelCurve));

    public static int UsualTreeLevel(double standing) => (int)(VeteransTreeLevel * standing);

    static LineupHero Recruit(CreatureData creature, int slot, double standing, Random chance)
    {
        int level = UsualLevel(standing) + chance.Next(-2, 3);
        int star = Math.Min(creature.MaxStar, (int)(double.Lerp(2, 9, standing) + creature.Rare / 2.0 + chance.NextDouble()));
        int Gear() => (int)(HighestGearLevel * Math.Pow(standing, GearCurve) * double.Lerp(0.6, 1, chance.NextDouble()));
        return new(creature.ID, level, star, Gear(), Gear(), Gear(), Gear() / 2, Gear() / 2, od: slot, pos: slot);
    }

    static LineupHero Grow(LineupHero hero) => CreatureLevelData.Has(hero.lv + 1) ? hero with { lv = hero.lv + 1 } : hero;

    /// <summary>The weakest newcomers have the lowest level and no gear.</summary>
    static LineupHero Shrink(LineupHero hero)
    {
        return hero.lv > LowestLevel
            ? hero with { lv = hero.lv - 1 }
            : hero with
            {
                equip1 = Less(hero.equip1),
                equip2 = Less(hero.equip2),
                equip3 = Less(hero.equip3),
                artifact1 = Less(hero.artifact1),
                artifact2 = Less(hero.artifact2),
            };

        static int Less(int level) => Math.Max(0, level - 1);
    }

    /// <summary>With its gear, as a player's game counts it: rivals are picked by comparing the two.</summary>
    static int PowerOf(LineupHero hero)
    {
        int own = Powers.GetOrAdd((hero.lv, hero.star, CreatureData.Get(hero.id).Rare), key =>
            (int)CalculateTool.CalculateCE(Con.Int(Con.FormulaID_CE), [key.Level, key.Star, key.Rare]));
        int[] gear = [hero.equip1, hero.equip2, hero.equip3, hero.artifact1, hero.artifact2];
        return own + Pieces[hero.id].Zip(gear).Where(worn => worn.Second > 0).Sum(worn => PowerOf(worn.First, worn.Second));
    }

    static int PowerOf(EquipData piece, int level) => PiecePowers.GetOrAdd(
        (ChangeLevelData.Get(piece.ChangeLevelIDArray[level / GearLevelsInBand]).CEFomula, level), key =>
            (int)CalculateTool.CalculateFormula(key.Level, key.Formula, true));
}
