/*
 * Prepares named moments of the bag and the equipment windows, each as a method that takes a
 * sitting and returns a game ready to be looked at. Game.Sit receives the action that opens the
 * first window; Then performs one more action and lets time pass, and Tap does that by pressing a
 * control of an open window. Larger screens grow out of smaller ones, as Bag leads to Parcel,
 * OpenParcel and Choice, so a change to an early link reaches the later ones. WithSword and
 * Hammering supply the sword, its level and the means to upgrade it.
 */
namespace Support;

/// <summary>The bag, its boxes and the equipment. They are full for the player "veteran", and nearly empty for a new one.</summary>
public static class EquipmentScreens
{
    const int Tin = 2101, FineParcel = 43002, Sword = 41011, Unfound = 41012, Artifact = 41411;

    [Screen("bag")]
    static Game Bag(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowFrame(FrameEnum.BagFrame));

    [Screen("bag-empty")]
    static Game EmptyBag(Sitting sitting) => Game.Sit(sitting, () =>
    {
        // The stacks are zeroed before the frame is shown, so the bag is built from stock that is
        // already empty.
        foreach (var stack in DataModule.GetItems()) Some.Change(() => DataModule.SetItem(stack.ID, 0));
        ZovFrame.ShowFrame(FrameEnum.BagFrame);
    });

    [Screen("bag-box")]
    static Game Box(Sitting sitting) => Then(Bag(sitting), () => BoxFrame.Show(Tin));

    [Screen("bag-parcel")]
    static Game Parcel(Sitting sitting) => Then(Bag(sitting), () =>
    {
        // The parcel goes into the stock before the box opens on it.
        Some.Items(FineParcel, 1);
        BoxEquipFrame.Show(FineParcel);
    });

    [Screen("bag-parcel-open")]
    static Game OpenParcel(Sitting sitting) => Tap<BoxEquipFrame>(Parcel(sitting), parcel => parcel.usebtn);

    [Screen("bag-parcel-choice")]
    static Game Choice(Sitting sitting) => Then(OpenParcel(sitting), () => EquipDetailFrame.ShowChoice(Sword, FineParcel));

    [Screen("bag-parcel-new")]
    static Game NewChoice(Sitting sitting) => Then(OpenParcel(sitting), () => EquipDetailFrame.ShowChoice(Unfound, FineParcel));

    [Screen("gear")]
    static Game Collection(Sitting sitting) => Game.Sit(sitting, EquipCollisionFrame.Show);

    [Screen("gear-full")]
    static Game AtTheirBest(Sitting sitting) => Tap<EquipCollisionFrame>(Collection(sitting), collection => collection.FullLvBtn);

    [Screen("gear-artifacts")]
    static Game Artifacts(Sitting sitting) => Tap<EquipCollisionFrame>(Collection(sitting), collection => collection.GlobalTog);

    [Screen("gear-piece")]
    static Game Piece(Sitting sitting) => WithSword(sitting, 12, () => EquipDetailFrame.ShowOwn(Sword));

    /// <summary>
    /// Unlike Piece, this gives the player nothing first: the artifact and the level 50 are handed
    /// straight to the window.
    /// </summary>
    [Screen("gear-preview")]
    static Game Preview(Sitting sitting) => Game.Sit(sitting, () => EquipDetailFrame.ShowPreview(Artifact, 50));

    [Screen("gear-new")]
    static Game Found(Sitting sitting) => Game.Sit(sitting, () => Some.Items(Unfound, 1));

    [Screen("gear-new-several")]
    static Game FoundTogether(Sitting sitting) => Game.Sit(sitting, () =>
    {
        // Takes the first seven missing pieces in key order, or fewer if fewer are missing. The
        // query is lazy, so each piece is checked only when the loop reaches it, after the earlier
        // ones were given.
        foreach (int piece in EquipData.GetKeys().Where(id => !EquipModule.Instance.CheckHave(id)).Take(7)) Some.Items(piece, 1);
    });

    [Screen("gear-upgrade")]
    static Game Upgrade(Sitting sitting) => WithSword(sitting, 19, () => EquipUpgradeFrame.Show(Sword));

    [Screen("gear-upgrade-top")]
    static Game AtTheTop(Sitting sitting) => WithSword(sitting, 50, () => EquipUpgradeFrame.Show(Sword));

    [Screen("gear-hammer-up")]
    static Game HammerUp(Sitting sitting) => Hammering(sitting, 0.14f);

    [Screen("gear-hammer-down")]
    static Game HammerDown(Sitting sitting) => Hammering(sitting, 0.23f);

    [Screen("gear-hammer-sparks")]
    static Game HammerSparks(Sitting sitting) => Hammering(sitting, 0.6f);

    /// <summary>
    /// Upgrade leaves the sword at 19, so 20 here is the level that follows; change the two
    /// together.
    /// </summary>
    [Screen("gear-band")]
    static Game Band(Sitting sitting) => Then(Upgrade(sitting), () => EquipUpgradeNextFrame.Show(Sword, 20, null));

    [Screen("gear-band-done")]
    static Game BandDone(Sitting sitting) => Tap<EquipUpgradeNextFrame>(Band(sitting), band => band.UpGradeBtn, seconds: 1.6f);

    [Screen("gear-tree")]
    static Game Tree(Sitting sitting) => Tap<EquipCollisionFrame>(WithSword(sitting, 50, EquipCollisionFrame.Show), page => page.TreeBtn);

    /// <summary>
    /// The node is the one after the tree's present level, read when the action runs. The short
    /// wait stops the game while it is being lit.
    /// </summary>
    [Screen("gear-tree-lighting")]
    static Game Lighting(Sitting sitting) => Then(Tree(sitting), () => EquipActions.LightNode(DataModule.EquipTreeLv + 1), seconds: 0.25f);

    [Screen("gear-draw-tips")]
    static Game DrawTips(Sitting sitting) => Game.Sit(sitting, EquipDrawTips.Show);

    [Screen("gear-locked")]
    static Game Locked(Sitting sitting) => Game.Sit(sitting, () => PreviewNewTips.Show(TreeEntrance.UnlockRow));

    /// <summary>
    /// The sword is at 7 with twice the price of level 8 in stock, so the tap can be paid for. The
    /// seconds count from that tap and choose the moment, such as 0.14 or 0.6.
    /// </summary>
    static Game Hammering(Sitting sitting, float seconds) =>
        Tap<EquipUpgradeFrame>(WithSword(sitting, 7, () => EquipUpgradeFrame.Show(Sword)), upgrade => upgrade.UpGradeBtn, seconds);

    static Game WithSword(Sitting sitting, int level, Action open) => Game.Sit(sitting, () =>
    {
        Some.Piece(Sword, level);
        // At the highest level there is no next one to price, so no stock is added. Below it
        // double the price is given: at 19 the cost of level 20 is asked for, and a price of 100
        // would bring 200.
        if (level < EquipData.Get(Sword).MaxLevel)
            foreach (var price in CostTool.CostToList(EquipModule.Instance.CostOfLevel(Sword, level + 1)))
                Some.Items(price.ID, 2 * price.Value);
        open();
    });

    /// <summary>
    /// Single throws unless exactly one window of type T is listed, so the window must already be
    /// open, and open once. The control is looked up only when the action runs.
    /// </summary>
    static Game Tap<T>(Game game, Func<T, Component> key, float seconds = 1) where T : ZovFrame =>
        Then(game, () => game.Tap(key(ZovFrameManager.Instance!.Listed.OfType<T>().Single())), seconds);

    static Game Then(Game game, Action next, float seconds = 1)
    {
        // The action comes before the run, so the seconds measure the time since it.
        next();
        game.Run(seconds);
        return game;
    }
}
