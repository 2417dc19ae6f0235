/*
 * Lays out one sheet of hero and enemy cards on a single grid, so that grades, masks, resonance
 * and selection can be compared at a glance. The veteran is seated because the sheet draws on his
 * heroes, of whom it needs at least 21.
 */
namespace Support;

/// <summary>The large cards in all their grades and states.</summary>
static class CardScreens
{
    [Screen("cards")]
    static Game Cards(Sitting sitting) => Game.Sit(sitting with { Player = "veteran" }, () =>
    {
        var grid = new Node("Cards", At.Fill(), Wall.Blue,
            new Grid { Cell = new(Card.Width, Card.Height), Gap = new(48, 66), Align = 0.5f, Padding = new(Top: 70) })
        { Parent = ZovFrameManager.Instance!.GetTransform(9) };
        var heroes = DataModule.GetHeroDataDicOrder1().Values.ToArray();
        // Eleven cards for stars 0 to 10, each with another hero: star 3 takes heroes[6] and
        // passes 54, star 10 takes heroes[20] and passes 180.
        for (int star = 0; star <= 10; star++) Hero().Init(CreatureData.Get(heroes[star * 2].c), star, star * 18);
        Hero().Init(heroes[0], showFightStatus: true);
        Hero(heroes[1]).ShowMask(true, heroes[1].s);
        Hero().InitMatFake(heroes[2], sameCreature: false);
        Hero(heroes[^1]).SetResonanceState();
        var picked = HeroListItem.Cell().Node;
        picked.Active = true;
        picked.Parent = grid;
        picked.Add<HeroListItem>().Init(heroes[5].id);
        picked.Get<HeroListItem>()!.Selected = true;
        // The inner index thins the enemies to every sixth; Index then counts the eight kept from
        // 0, which gives them grades 3 to 10.
        foreach (var (index, enemy) in CreatureData.All.Where(row => !row.isHero).Where((_, index) => index % 6 == 0).Take(8).Index())
        {
            var card = EnemyCard.Make();
            card.Node.Parent = grid;
            card.Init(enemy.ID, index + 3);
        }

        // Adds a card to the grid at once. Without a hero it is left unfilled, and the caller has
        // to call Init on it.
        HeroItem Hero(RealHeroData? hero = null)
        {
            var card = HeroItem.Make(named: true);
            card.Node.Parent = grid;
            if (hero != null) card.Init(hero, showFightStatus: false);
            return card;
        }
    });
}
