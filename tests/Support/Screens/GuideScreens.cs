/*
 * Shows the guide pointing at a single key made for the purpose, in a different place for each
 * screen. Pointing sits the game, reaches the step, tags the new key with that step's number and
 * runs on until the guide has had time to appear.
 */
namespace Support;

static class GuideScreens
{
    [Screen("guide")]
    static Game OnTheMainKey(Sitting sitting) => Pointing(sitting, GuideStep.FightAgain, () => Skin.Key("OK", Lacquer.Sun, At.Spot(0.5f, 0, 440, 170, 0, 360), size: 64));

    [Screen("guide-corner")]
    static Game InTheLowerCorner(Sitting sitting) => Pointing(sitting, GuideStep.DrawTab, () => Skin.IconKey("mail", At.BottomRight(180, 180, 20, 16)));

    [Screen("guide-top")]
    static Game AtTheTop(Sitting sitting) => Pointing(sitting, GuideStep.FirstTouch, () => Skin.IconKey("gold", At.TopLeft(130, 130, 60, 60)));

    /// <summary>
    /// The target is a function so that its key is made only after the game has started and the
    /// step is reached.
    /// </summary>
    static Game Pointing(Sitting sitting, int step, Func<Button> target)
    {
        var game = Game.Sit(sitting);
        Guided.Reach(step);
        var key = target();
        // The tag is added before the key gets its parent, so the key enters the tree already
        // carrying the step.
        key.Node.Add<LogicTag>().LogicID = step;
        key.Node.Parent = ZovFrameManager.Instance!.GetTransform(4);
        game.Run(2.35f);
        return game;
    }
}
