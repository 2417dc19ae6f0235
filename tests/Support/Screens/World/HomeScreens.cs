namespace Support;

/// <summary>The home page and its bars, for any of the <see cref="Players"/>.</summary>
public static class HomeScreens
{
    [Screen("home")]
    public static Game Home(Sitting sitting) => Game.Sit(sitting);

    /// <summary>The left column unfolded, the tip of the power, the golden plate, and gold on its way.</summary>
    [Screen("home-busy")]
    public static Game Busy(Sitting sitting)
    {
        var game = Game.Sit(sitting, () => NoticeTool.Broadcast(NoticeEnum.BUY_ADSKIP));
        game.Tap("Lbtns/Toggle");
        game.Tap("powerTxtBtn");
        var from = Enumerable.Range(0, 24).Select(i => game.Stage.Size * new Vector2(0.55f + i % 6 * 0.05f, 0.48f + i / 6 * 0.015f));
        NoticeTool.Broadcast(NoticeEnum.FLY_RESOURCES, MainTopBar.GoldID, from.ToArray(), 1);
        game.RunUntil(() => game.Heard.Any(sound => sound.EndsWith("coin_2")));
        game.Run(0.05f);
        return game;
    }

    /// <summary>What the house at the end of the road says once the last level is won, or with of=ahead before that.</summary>
    [Screen("home-reached")]
    static Game Reached(Sitting sitting)
    {
        var game = Game.Sit(sitting with { Player = $"level{FloorFightData.GetNum()}" });
        if (sitting.Subject != "ahead") Some.Change(() => DataModule.RoadWon = true);
        DataModule.ApplyValueChangedToUI();
        game.Tap(game.Page<HomeUI>().SimBtn);
        game.Run(1);
        return game;
    }

    /// <summary>A moment after a tap on the machine.</summary>
    [Screen("home-gold")]
    public static Game Gold(Sitting sitting)
    {
        var game = Game.Sit(sitting);
        game.Run(4);
        game.Tap(GameController.Instance.MachineObj!.GetBelow<Machine>()!.button);
        game.Run(0.3f);
        return game;
    }

    /// <summary>Sums of every length on their pills.</summary>
    [Screen("currencies")]
    public static Game Currencies(Sitting sitting) => Game.Sit(sitting, () =>
    {
        var sheet = new Node("Sums", At.Fill(), new RoundFill { Color = Hues.Dusk },
            new Stack { Align = 0.5f, Gap = 40 })
        { Parent = ZovFrameManager.Instance!.GetTransform(2) };
        foreach (int digits in (int[])[0, 2, 4, 5, 7, 9, 13, 19, 40])
        {
            var sum = BigInteger.Pow(10, digits) * 8 / 9;
            var gold = new Text();
            var diamonds = new Text();
            var dust = new Text();
            Skin.Row(At.Top(56), 60, Skin.Currency("gold", gold, At.Centre(214, 56)), Skin.Currency("diamond", diamonds, At.Centre(214, 56), Skin.PlusKey()),
                Skin.Currency("dust", dust, At.Centre(214, 56))).Parent = sheet;
            gold.Node.Add<GoldText>().SetValue(sum);
            diamonds.Node.Add<DiamondText>().SetValue((int)BigInteger.Min(sum, 888_888));
            dust.Node.Add(new GoldText { CapitalType = "DUST" }).SetValue(sum / 8);
        }
    });
}
