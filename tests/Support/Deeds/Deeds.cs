namespace Support;

/// <summary>The keys that spend or pay, in a world of round numbers where no prize is left to chance.</summary>
public static partial class Deeds
{
    const int Rhea = 6001, Linnet = 6002, Pepper = 6003, Legend = 6035;
    const int Screw = 44001, Rivet = 44002, Sword = 41011, Apron = 41012, Keepsake = 41013, Lace = 41352, Tin = 2101, FineParcel = 43002;

    public static Deed[] All => [.. Draws, .. Growth, .. Outings, .. Purchases, .. Rewards];

    /// <summary>Far down the road with full pockets, and with no play to sit through. His machine stands still.</summary>
    public static Game Player(Preferences? preferences = null)
    {
        var game = Game.Launch(preferences: preferences).Play("level80");
        Planted.Row(FloorFightData.Get(DataModule.MainLv), row => (row.GoldSecond, row.BoxSecondArray) = ("0", [0, 0, 0]));
        EventModule.Instance.InOneUpload(() =>
        {
            (DataModule.Diamond, DataModule.Gold, DataModule.Dust, DataModule.Battery) = (50_000, 1_000_000, 10_000, 0);
            DataModule.SkipAdTime = TimeModule.Instance.Days + 30;
            DataModule.HeroListMax = 500;
        });
        game.Settle();
        return game;
    }

    /// <summary>Before such a player, with the deed prepared and its key in sight.</summary>
    public static (Game Game, Deed Deed, Component Key) Ready(string name)
    {
        var game = Player();
        var deed = All.Single(deed => deed.Name == name);
        EventModule.Instance.InOneUpload(deed.Given);
        game.Settle();
        var key = deed.Find(game)!;
        game.Settle();
        return (game, deed, key);
    }

    static T Page<T>(this Game game, Action show) where T : ZovFrame
    {
        show();
        var page = game.Page<T>();
        game.Run(0.8f);
        return page;
    }

    /// <summary>The paper that is opened, once it stands still.</summary>
    static T Paper<T>(this Game game, Action show) where T : ZovFrame
    {
        show();
        game.Run(0.8f);
        return game.Window<T>();
    }

    static void Press(this Game game, Component key, float seconds = 0.7f)
    {
        game.Tap(key);
        game.Run(seconds);
    }

    /// <summary>The "yes" to the question that a key asks at once.</summary>
    static Button? Yes(this Game game, Component key)
    {
        game.Tap(key);
        var question = game.Boxes.LastOrDefault();
        game.Run(0.7f);
        return question?.Key.Get<Button>();
    }

    static void Price(int cost, int amount, int item = ItemTools.ID_Diamond) =>
        Planted.Row(CostData.Get(cost), row => (row.IDArray, row.NumArray) = ([item], [amount]));

    static void Drops(int drop, int item, int count = 1) =>
        Planted.Row(DropData.Get(drop), row => (row.IDArray, row.NumArray) = ([item], [count]));

    static void Left(int counter, int tries)
    {
        var counters = TimeLeftCountModule.Instance;
        while (counters.GetCount(counter) > tries) counters.Use(counter);
        while (counters.GetCount(counter) < tries) counters.AddCount(counter);
    }
}
