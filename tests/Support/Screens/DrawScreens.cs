/*
 * Shows the draw page in its states, the window for picking a hero, and drawn cards before and
 * after they are turned. Screens that depend on counters or currency change them through
 * Some.Change before opening the page, so that it is built from the new values. Turned and Tapped
 * serve the cards: one opens a single card and turns it, the other taps a widget and runs the
 * clock on.
 */
using System.Globalization;

namespace Support;

/// <summary>The draw page and the cards. For "draw-legendary", seconds named as the player give a row of frames: player=0,0.3,0.6.</summary>
static class DrawScreens
{
    const int Snow = 6016, Legend = 6030, DustCard = 6901;

    /// <summary>
    /// Builds a new list at each read, so two screens never share one. It mixes ordinary cards with
    /// dust, Snow and the legend, so one picture covers the different kinds.
    /// </summary>
    static List<ItemObj> Ten =>
        [new(6002, 1), new(6005, 2), new(Snow, 3), new(DustCard, 1), new(6007, 1), new(6009, 1), new(6020, 3), new(6011, 1), new(Legend, 5), new(6003, 1)];

    [Screen("draw")]
    static Game Heroes(Sitting sitting) => Game.Sit(sitting, () => LotteryFrame.TurnTo(LotteryFrame.Tag.hero));

    [Screen("draw-regular")]
    static Game Regular(Sitting sitting) => Game.Sit(sitting, () =>
    {
        // Free draw used up, daily gold not waiting and both counters under way: together these
        // give the page of a player in the middle of a day.
        Some.Change(() =>
        {
            TimeLeftCountModule.Instance.Use(ConfigInGame.Lottery_One_Free_Daily_ID);
            CountdownModule.Instance.SetCountdownTime(0, CountdownModule.EverydayGold);
            CountTaskModule.SetNew(CountTaskModule.DailyAdHeroes);
            CountTaskModule.Instance.Add([CountTaskModule.DailyAdHeroes], 7);
            CountTaskModule.Instance.Add([CountTaskModule.HeroGuarantee], 64);
        });
        LotteryFrame.TurnTo(LotteryFrame.Tag.hero);
    });

    [Screen("draw-gear")]
    static Game Gear(Sitting sitting) => Game.Sit(sitting, () => LotteryFrame.TurnTo(LotteryFrame.Tag.equip));

    [Screen("draw-gear-waiting")]
    static Game GearAfterAPlay(Sitting sitting) => Game.Sit(sitting, () =>
    {
        Some.Change(() =>
        {
            CountdownModule.Instance.StartCount(CountdownModule.LotteryFree_Equip);
            CountTaskModule.Instance.Add([CountTaskModule.EquipGuarantee], 20);
        });
        LotteryFrame.TurnTo(LotteryFrame.Tag.equip);
    });

    [Screen("draw-odds")]
    static Game Odds(Sitting sitting)
    {
        var game = Heroes(sitting);
        // The cast holds because Heroes has just turned to the draw page; with another frame in
        // front it would throw.
        return Tapped(game, ((LotteryFrame)ZovFrameManager.Instance!.FFrame!).LotteryHero.OddsBtn, 1);
    }

    [Screen("draw-pick")]
    static Game Pick(Sitting sitting) => Game.Sit(sitting, () =>
    {
        // The counter is brought to 90 before the window opens; PickEarly shows the same window
        // without that.
        Some.Change(() => CountTaskModule.Instance.Add([CountTaskModule.HeroGuarantee], 90));
        LotteryPickAresChloe.Show();
    });

    [Screen("draw-pick-early")]
    static Game PickEarly(Sitting sitting) => Game.Sit(sitting, LotteryPickAresChloe.Show);

    [Screen("draw-one")]
    static Game FaceDown(Sitting sitting) => Game.Sit(sitting, () => CardsFrame.Show(FrameEnum.GetOneCardFrame, [new(Snow, 3)], [Snow]));

    [Screen("draw-dust")]
    static Game Dust(Sitting sitting) => Turned(sitting, new(DustCard, 1), 0.7f);

    /// <summary>
    /// A number given as the player is a time, not a name, so the seat goes to "new" instead:
    /// player=0.3 shows the card 0.3 seconds after the tap. Any other name is seated as it is and
    /// gets 1.3 seconds.
    /// </summary>
    [Screen("draw-legendary")]
    static Game Legendary(Sitting sitting) => float.TryParse(sitting.Player, CultureInfo.InvariantCulture, out float seconds)
        ? Turned(sitting with { Player = "new" }, new(Legend, 5), seconds)
        : Turned(sitting, new(Legend, 5), 1.3f);

    [Screen("draw-ten")]
    static Game TenFaceDown(Sitting sitting)
    {
        var game = Game.Sit(sitting, () => CardsFrame.Show(FrameEnum.GetTenCardFrame, Ten, [Snow, Legend]));
        game.Run(0.5f);
        return game;
    }

    /// <summary>
    /// Arguments are evaluated from left to right, so the cards are already on screen when Open
    /// looks for their window. Turned relies on the same order.
    /// </summary>
    [Screen("draw-ten-turned")]
    static Game TenTurned(Sitting sitting) => Tapped(TenFaceDown(sitting), Open<GetTenCardFrame>().AutoOpenBtn, 3);

    [Screen("draw-ten-again")]
    static Game TenMore(Sitting sitting)
    {
        var game = Game.Sit(sitting, () =>
        {
            // The diamonds are set before the window opens, so that it finds 2000 of them when it
            // offers another draw.
            Some.Change(() => DataModule.Diamond = 2000);
            CardsFrame.Show(FrameEnum.GetTenCardFrame, Ten, []);
        });
        game.Run(0.5f);
        return Tapped(game, Open<GetTenCardFrame>().AutoOpenBtn, 3);
    }

    [Screen("draw-new-hero")]
    static Game NewHero(Sitting sitting) => Game.Sit(sitting, () => HeroNewShowFrame.Queue(Snow, 3));

    [Screen("draw-preview")]
    static Game Preview(Sitting sitting) => Game.Sit(sitting, () => LotteryPickAresChloe.Preview(LotteryPickAresChloe.RightHero));

    /// <summary>
    /// Exactly one listed window must be of this type; none or two make Single throw.
    /// </summary>
    static T Open<T>() => ZovFrameManager.Instance!.Listed.OfType<T>().Single();

    static Game Turned(Sitting sitting, ItemObj card, float seconds) =>
        Tapped(Game.Sit(sitting, () => CardsFrame.Show(FrameEnum.GetOneCardFrame, [card], [])), Open<GetOneCardFrame>().HeroCards[0], seconds);

    /// <summary>
    /// The seconds run after the tap, so they choose how far the turning or opening has come.
    /// </summary>
    static Game Tapped(Game game, Component widget, float seconds)
    {
        game.Tap(widget);
        game.Run(seconds);
        return game;
    }
}
