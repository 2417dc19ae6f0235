// What no page does with a card above its values.

namespace ZovGame;

public sealed partial class HeroDetailUI2
{
    public void SetStar(RealHeroData hero, int delta) => Item.SetStar(hero, hero.s + delta);
}
