/*
 * Mirrors the current choice held by HeroStarUpModule on the star-up key. Make builds the target's
 * card in the middle, with a helper's card and an arrow on either side. Nothing here listens for
 * changes, so UpdateUI has to be called again once the choice or the canStarup answer changes.
 */
namespace ZovGame;

/// <summary>Three tiny cards on the key of the star-up, which take the colors of the hero and his helpers as they are chosen.</summary>
public sealed class StarUpBtnDisplay : Component
{
    const float Apart = 96;

    public required Image targetIcon;
    public required Image[] matIcon, matArrowsStatics;

    public static StarUpBtnDisplay Make(Area at)
    {
        var display = new StarUpBtnDisplay
        {
            targetIcon = Skin.Picture(null, At.Centre(66, 80)),
            matIcon = [Skin.Picture(null, At.Centre(52, 62, x: -Apart)), Skin.Picture(null, At.Centre(52, 62, x: Apart))],
            matArrowsStatics = [Skin.Icon("chevron_right", At.Centre(30, 30, x: -52)), Skin.Icon("chevron_left", At.Centre(30, 30, x: 52))],
        };
        return display.On([at, display.targetIcon, .. display.matIcon, .. display.matArrowsStatics]);
    }

    public void UpdateUI(bool canStarup)
    {
        var stars = HeroStarUpModule.Instance;
        Show(targetIcon, stars.UpStarHero);
        // Helpers are matched to cards by position, so MatHeroIDs may hold no more ids than the
        // two places in matIcon. An id without a hero turns its card and arrow gray.
        foreach (var (slot, id) in stars.MatHeroIDs.Index())
        {
            var helper = DataModule.GetHeroData(id);
            Show(matIcon[slot], helper);
            ColorTools.SetImageGray(matArrowsStatics[slot], helper == null);
            matArrowsStatics[slot].Node.Active = !canStarup;
        }
    }

    static void Show(Image icon, RealHeroData? hero)
    {
        // An empty place borrows the picture of star 1.
        icon.Sprite = CacheModule.Instance.LoadResources<Sprite>($"Images/HeroManageUI/icon_card_{hero?.s ?? 1}");
        ColorTools.SetImageGray(icon, hero == null);
    }
}
