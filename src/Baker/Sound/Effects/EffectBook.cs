/*
 * Joins the groups' effects into one list, built once and kept in the order written here.
 */
namespace Baker.Sound.Effects;

/// <summary>All the effects of the game.</summary>
public static class EffectBook
{
    public static IReadOnlyList<Effect> All { get; } =
        [.. Buttons.All, .. Crockery.All, .. Coins.All, .. Machine.All, .. Growth.All, .. Cards.All, .. Hits.All, .. Weapons.All, .. Battle.All,
            .. Specials.All, .. Ceremonies.All, .. Outings.All];
}
