/*
 * Shows the guide pointing at controls of the game itself, one step for each screen. Pointing
 * reaches the step and sets the main level while the game is being set up, then runs until the
 * pointer has had time to arrive.
 */
namespace Support;

static class GuideScreens
{
    [Screen("guide")]
    static Game OnTheFightKey(Sitting sitting) => Pointing(sitting, GuideStep.FightAgain);

    [Screen("guide-first-fight")]
    static Game OnTheFirstFight(Sitting sitting) => Pointing(sitting, GuideStep.Fight);

    [Screen("guide-machine")]
    static Game OnTheMachine(Sitting sitting) => Pointing(sitting, GuideStep.Machine);

    [Screen("guide-hero")]
    static Game OnAHero(Sitting sitting) => Pointing(sitting, GuideStep.Hero);

    [Screen("guide-tab")]
    static Game OnATab(Sitting sitting) => Pointing(sitting, GuideStep.DrawTab);

    /// <summary>
    /// The sitting's subject may name the main level; without one it is 11, and text that is not a
    /// whole number throws.
    /// </summary>
    [Screen("guide-corner")]
    static Game InTheCorner(Sitting sitting) => Pointing(sitting, GuideStep.NewPage, level: int.Parse(sitting.Subject ?? "11"));

    /// <summary>
    /// Unless a caller says otherwise, the level is the last one below EndLevel.
    /// </summary>
    static Game Pointing(Sitting sitting, int step, int level = LogicModule.EndLevel - 1)
    {
        var game = Game.Sit(sitting, () =>
        {
            Guided.Reach(step);
            Some.Change(() => DataModule.MainLv = level);
        });
        game.Run(3.55f);
        return game;
    }
}
