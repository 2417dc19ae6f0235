namespace ZovFramework;

/// <summary>Names for the rows of <see cref="LogicData"/> that code tests, completes or marks.</summary>
public static class GuideStep
{
    public const int Start = 0, FirstTouch = 1, SecondTouch = 2, ThirdTouch = 3, Machine = 4, Fight = 5, SpecialReady = 6, SpecialUsed = 7;
    public const int LineUp = 9, LevelUp = 10, Hero = 11, HeroClose = 13, FightAgain = 16;
    public const int DrawTab = 17, FirstDraw = 18, CardBack = 19, Home = 20, Skipped = 22;

    /// <summary>Completed by what the player sees happen, not by a tap in the hole.</summary>
    public const int DialogShown = 90, DetailClosed = 91, DetailShown = 92,
        RewardClosed = 93, RewardShown = 94, NewHeroClosed = 95, NewHeroShown = 96;
    public const int FightLoaded = 97, HomeShown = 98, BackFromFight = 99, PageUnlocked = 102;

    /// <summary>Points at a page that has just opened up: the one step that comes again and again, also after the guide is over.</summary>
    public const int NewPage = 101;
}
