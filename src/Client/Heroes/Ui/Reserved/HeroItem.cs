// What no page does with a card.

namespace ZovGame;

public sealed partial class HeroItem
{
    const float PlaceholderAlpha = 0.6f;

    public void SetStar(RealHeroData hero, int star) => ShowStars(hero.maxStar(), star);

    public void InitEnimy(RealHeroData hero, int ele)
    {
        Init(hero, showFightStatus: false);
        IconImg.Node.Scale = new(-1, 1, 1);
        StarUI.Node.Active = LvText.Node.Active = false;
        NameText.Node.Area!.Anchored -= new Vector2(0, 4);
    }

    /// <summary>The empty place of a helper at a star-up: the same creature, or anybody.</summary>
    public void InitMatFake(RealHeroData hero, bool sameCreature)
    {
        Init(hero, showFightStatus: false);
        LvText.Node.Active = NameText.Node.Active = false;
        CareerImg.Node.Active = sameCreature;
        Node.Get<Group>()?.Alpha = PlaceholderAlpha;
        if (sameCreature) return;
        IconImg.SetPicture(PathTools.AddSpritePath);
        ShowLegend(false);
    }

    public void SetScale(float scale) => Node.Scale = new(scale);
}
