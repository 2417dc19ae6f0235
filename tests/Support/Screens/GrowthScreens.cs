/*
 * Prepares the star-up and resonance pages and the moments that follow their keys. Each chain adds
 * one step to the one before: Page, Chosen, Ready, Ask and Confirmed for a star-up, and Camp,
 * Select, Join, Rolling and Joined for resonance. Then and Open come from HeroScreens through the
 * static using. The heroes given in Page feed both chains, so changing them there affects nearly
 * everything below.
 */
using static Support.HeroScreens;

namespace Support;

/// <summary>Star-up and resonance.</summary>
public static class GrowthScreens
{
    const int Rhea = 6001, Linnet = 6002, Pepper = 6003, Vesta = 6011;

    /// <summary>
    /// Looked up anew on each use, so it finds the page as it is now; it yields null if the star-up
    /// page is not open.
    /// </summary>
    static HeroStarUpNew StarPage => Open<HeroManageUI>().Node.GetBelow<HeroStarUpNew>()!;
    /// <summary>
    /// An index here is a position among the cells that the list holds at the time of reading.
    /// </summary>
    static ResonanceSpaceMini[] Slots => [.. Open<HeroManageUI>().Node.GetBelow<HeroResonanceNew>()!.looScrollRect.Cells
        .Select(cell => cell.GetBelow<ResonanceSpaceMini>()!)];

    [Screen("starup")]
    static Game Page(Sitting sitting) => Game.Sit(sitting, () =>
    {
        // Together the two loops give twelve heroes: one of three stars for each of Rhea, Pepper
        // and Vesta, then three copies each of Linnet, Pepper and Vesta, of which the first is at
        // level 12.
        foreach (int creature in (int[])[Rhea, Pepper, Vesta]) Some.Hero(creature, level: creature == Rhea ? 60 : 1, star: 3);
        foreach (int creature in (int[])[Linnet, Pepper, Vesta])
            for (int copy = 0; copy < 3; copy++) Some.Hero(creature, level: copy == 0 ? 12 : 1);
        ZovFrame.TurnFrame(FrameEnum.HeroStarUpUI);
    });

    [Screen("starup-chosen")]
    static Game Chosen(Sitting sitting) => Then(Page(sitting), _ => Choose(Rhea, Pepper));

    /// <summary>
    /// Adds the third hero to the two from Chosen, after which the star-up key can be tapped in
    /// Ask.
    /// </summary>
    [Screen("starup-ready")]
    static Game Ready(Sitting sitting) => Then(Chosen(sitting), _ => Choose(Vesta));

    [Screen("starup-ask")]
    static Game Ask(Sitting sitting) => Then(Ready(sitting), game => game.Tap(StarPage.BtnStarUp));

    [Screen("starup-bow")]
    static Game Bow(Sitting sitting) => Confirmed(sitting, 0.3f);

    [Screen("starup-sparks")]
    static Game Sparks(Sitting sitting) => Confirmed(sitting, 0.85f);

    [Screen("starup-ring")]
    static Game Ring(Sitting sitting) => Confirmed(sitting, 1.25f);

    [Screen("starup-falling")]
    static Game Falling(Sitting sitting) => Confirmed(sitting, 3.25f);

    [Screen("starup-done")]
    static Game Done(Sitting sitting) => Confirmed(sitting, 5.5f);

    [Screen("starup-all")]
    static Game OneKey(Sitting sitting) => Then(Page(sitting), game => game.Tap(StarPage.BtnStarUpDeep));

    [Screen("starup-all-done")]
    static Game AllDone(Sitting sitting) => Then(OneKey(sitting), game => game.Tap(Open<HeroResonanceOneKeyFrame>().btnEvolve), seconds: 5);

    /// <summary>
    /// No heroes are added here, so the one-key plan is asked for with only what the player already
    /// has.
    /// </summary>
    [Screen("starup-all-none")]
    static Game NoPlan(Sitting sitting) =>
        Then(Game.Sit(sitting, () => ZovFrame.TurnFrame(FrameEnum.HeroStarUpUI)), game => game.Tap(StarPage.BtnStarUpDeep));

    /// <summary>
    /// Gives the three-star heroes of Page but leaves out the extra copies.
    /// </summary>
    [Screen("starup-all-by-hand")]
    static Game OnlyByHand(Sitting sitting) => Then(Game.Sit(sitting, () =>
    {
        foreach (int creature in (int[])[Rhea, Pepper, Vesta]) Some.Hero(creature, star: 3);
        ZovFrame.TurnFrame(FrameEnum.HeroStarUpUI);
    }), game => game.Tap(StarPage.BtnStarUpDeep));

    [Screen("resonance")]
    static Game Camp(Sitting sitting) => Then(Page(sitting with { Player = "veteran" }), game =>
    {
        var resonance = ResonanceModule.Instance;
        // The list must be refreshed before it is indexed, because Page has just added heroes.
        resonance.RefreshRealHeroDataList();
        // Counts from the end in steps of three: slots 1 to 4 take the 12th, 15th, 18th and 21st
        // from last. The list therefore needs at least 21 heroes, which is why this sits as
        // "veteran".
        for (int slot = 1; slot <= 4; slot++) resonance.SetHeroResonance(resonance.RealHeroIdList[^(3 * slot + 9)].id, slot);
        // Slot 2 is emptied again after being filled, so the camp shows a slot that a hero has
        // left.
        resonance.TakeOut(2);
        game.Tap(Open<HeroManageUI>().toggleResonance);
    }, seconds: 2);

    [Screen("resonance-buy")]
    static Game Buy(Sitting sitting) => Then(Camp(sitting), game => game.Tap(Slots[ResonanceModule.Instance.NextSpaceIndex]));

    /// <summary>
    /// Two steps, because the cells of the picker can be read only once the first tap has opened
    /// it.
    /// </summary>
    [Screen("resonance-select")]
    static Game Select(Sitting sitting) => Then(Then(Camp(sitting), game => game.Tap(Slots[4])),
        game => game.Tap(Open<ResonanceSelectUI>().loopScrollRect.Cells[1]));

    [Screen("resonance-ask")]
    static Game Join(Sitting sitting) => Then(Select(sitting), game => game.Tap(Open<ResonanceSelectUI>().resonanceBtn));

    [Screen("resonance-rolling")]
    static Game Rolling(Sitting sitting) => Then(Join(sitting), game => game.Tap(Open<HeroResonanceAskFrame>().OKBtn), seconds: 0.9f);

    /// <summary>
    /// Does nothing but wait: with the 0.9 seconds of Rolling, the game stands 3.4 seconds after
    /// the OK.
    /// </summary>
    [Screen("resonance-done")]
    static Game Joined(Sitting sitting) => Then(Rolling(sitting), _ => { }, seconds: 2.5f);

    /// <summary>The widgets that no page shows.</summary>
    [Screen("growth-spares")]
    static Game Spares(Sitting sitting) => Then(Camp(sitting), _ =>
    {
        var hero = DataModule.GetTeamHeroes()[0];
        // The sheet fills the window and covers the page below, so only the widgets placed on it
        // are seen.
        var sheet = new Node("Spares", At.Fill(), Wall.Blue) { Parent = Open<HeroManageUI>().Node };
        foreach (int slot in (int[])[0, 2, 4, 15]) Put<HeroResonanceSpace>().Init(slot);
        Put<StarUpItem>().Init(hero);
        Put<StarUpItem>().SetMatFake(hero);
        Put<StarUpTarget>().itemHero.Init(hero, isFightState: true);
        Put<StarUpMat>().itemHero.InitMatFake(hero, sameCreature: true);
        Put<HeroResonanceSource>().Init([hero.id, CreatureData.Get(hero.c).Name, hero.level]);

        T Put<T>() where T : Component
        {
            var widget = Template.Make<T>();
            // Counted before the widget is added, so the first place is 0. Three columns stand 340
            // apart and the rows 320 apart: place 4 gives x = 0 and y = 80. The nine widgets fill
            // three rows.
            int place = sheet.Children.Count;
            new Node("Place", At.Centre(0, 0, x: (place % 3 - 1) * 340, y: 400 - place / 3 * 320), widget).Parent = sheet;
            return widget;
        }
    });

    /// <summary>
    /// Adds heroes in the order given. For each creature it takes the last one of three stars, and
    /// Last throws if there is none, so Page must have supplied them.
    /// </summary>
    static void Choose(params int[] creatures)
    {
        foreach (int creature in creatures)
            HeroStarUpModule.Instance.AddHero(DataModule.GetHeroDataDic().Values.Last(hero => hero.c == creature && hero.s == 3).id);
    }

    /// <summary>
    /// The seconds count from the tap on OK, so each caller picks a moment of the same star-up,
    /// from 0.3 to 5.5.
    /// </summary>
    static Game Confirmed(Sitting sitting, float seconds) => Then(Ask(sitting), game => game.Tap(Open<HeroStarUpAskFrame>().OKBtn), seconds);
}
