namespace ZovGame;

/// <summary>The elements, as tables hold them.</summary>
public enum CreatureElement { fire = 1, wind, water, light, dark, physics }

/// <summary>
/// The fight values that attributes change, as tables hold them. Rows that are only words hold MAX, so it must not move:
/// a new value takes a free number.
/// </summary>
public enum FType
{
    NULL, ATK, ATK_UP_P, ATK_DOWN_P, BIGP_UP_P, BIGP_DOWN_P,
    ATK_FIRE_UP_P = 8, ATK_FIRE_DOWN_P, ATK_WIND_UP_P, ATK_WIND_DOWN_P, ATK_WATER_UP_P, ATK_WATER_DOWN_P,
    ATK_LIGHT_UP_P, ATK_LIGHT_DOWN_P, ATK_DARK_UP_P, ATK_DARK_DOWN_P, ATK_PHY_UP_P, ATK_PHY_DOWN_P,
    MAXHP = 20, DEF, DEF_UP_P, DEF_DOWN_P,
    DEF_FIRE_UP_P = 24, DEF_FIRE_DOWN_P, DEF_WIND_UP_P, DEF_WIND_DOWN_P, DEF_WATER_UP_P, DEF_WATER_DOWN_P,
    DEF_LIGHT_UP_P, DEF_LIGHT_DOWN_P, DEF_DARK_UP_P, DEF_DARK_DOWN_P, DEF_PHY_UP_P, DEF_PHY_DOWN_P,
    ATK_SPEED_UP_P = 37, ATK_SPEED_DOWN_P, HP_P,
    BUFF = 40, ATK_ENIMY_ATTACH_BUFF, ATK_PARTERNER_ATTACH_BUFF,
    ATK_ENIMY_SELF_ATTACH_BUFF, ATK_SELF_SELF_ATTACH_BUFF, ATK_PARTENER_SELF_ATTACH_BUFF,
    SKILL = 46, BIG_ATK, MAX,
}
