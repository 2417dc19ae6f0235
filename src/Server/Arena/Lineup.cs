using System.Globalization;

namespace Server;

/// <summary>
/// One hero of a line-up, named as it travels: creature, level, star, five pieces of gear, the owner's id for it, slot from 1.
/// </summary>
sealed record LineupHero(int id, int lv, int star, int equip1, int equip2, int equip3, int artifact1, int artifact2, int od, int pos);

/// <summary>Up to four heroes and the power that their owner claims for them.</summary>
sealed record Lineup(LineupHero[] Heroes, int Power)
{
    public const int Slots = 4;

    /// <summary>Whether another player's game can put it on the field.</summary>
    public bool IsFit => Heroes.Length > 0 && Heroes.All(hero => hero.pos > 0 && Cast.CanExist(hero))
        && Heroes.DistinctBy(hero => hero.id).Count() == Heroes.Length && Heroes.DistinctBy(hero => hero.pos).Count() == Heroes.Length;

    public static Lineup Read(Fields body, string heroes, string power)
    {
        LineupHero[] team = [.. body.Objects(heroes, Slots).Select(ReadHero)];
        if (!int.TryParse(body.Text(power), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int claimed))
            throw Fields.Bad(power);
        return new(team, claimed);
    }

    static LineupHero ReadHero(Fields hero)
    {
        int Count(string name) => hero.Int(name, least: 0);
        int creature = Count("id");
        if (creature != 0 && !Cast.IsHero(creature)) throw Fields.Bad("hero");
        return new(
            creature, Count("lv"), Count("star"),
            Count("equip1"), Count("equip2"), Count("equip3"), Count("artifact1"), Count("artifact2"),
            Count("od"), hero.Int("pos", 0, Slots));
    }
}
