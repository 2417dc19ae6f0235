/*
 * Runs one resonance slot on screen and the countdown it may show. Init settles the saved slot,
 * copies its state into the view, then starts the countdown or shows the hero as that state asks.
 * A countdown that runs out calls Init again, so a slot leaves its wait by the same path.
 * Subclasses draw the state in UpdateUI and wire their buttons to the click handlers, which give a
 * tip, ask a question or open the selection.
 */
using static ZovGame.ResonanceSpaceState;

namespace ZovGame;

/// <summary>What every view of a slot does: it follows the saved slot, counts its wait down, and asks what a tap should lead to.</summary>
public abstract class ResonanceSlot : Component
{
    public required ResonanceCoolDown resonanceCoolDown;

    public ResonanceSpaceState spaceState { get; private set; }
    public int indexSpace { get; private set; }

    /// <summary>
    /// Looked up by index at each read, while spaceState keeps what was last drawn, so the two can
    /// differ until Init runs again.
    /// </summary>
    protected ResonanceSpaceData Space => Resonance.ResonanceSpaceDataList[indexSpace];

    static ResonanceModule Resonance => ResonanceModule.Instance;

    public static string Words(string key, object value) => string.Format(LocalModule.Local(key), value);

    public void Init(int index)
    {
        // The index comes first because Space reads it, and the slot is settled before its state
        // is copied, so the view draws the settled one.
        indexSpace = index;
        Resonance.SettleSpace(index);
        SetStateView(Space.state);
        if (spaceState == WAIT) resonanceCoolDown.StartCountTime(Space, over: () => Init(indexSpace));
        if (spaceState == RESONANCE) ShowHero(DataModule.GetHeroData(Space.idRealHero)!);
    }

    public void SetStateView(ResonanceSpaceState state)
    {
        spaceState = state;
        UpdateUI();
    }

    protected abstract void UpdateUI();

    protected abstract void ShowHero(RealHeroData hero);

    protected void HandleClickLockState()
    {
        // If slot 2 is next, a tap on slot 4 only gets a tip, and a tap on slot 2 gets the offer.
        // A negative index ends the tap silently.
        int index = indexSpace, next = Resonance.NextSpaceIndex;
        if (next < 0) return;
        var row = ResonanceCrystal.Get(Space.id);
        if (next != index) SystemTip.Show(Words("Resonance_unlock_after{0}", row.level));
        else OfferFor(row.GemNum, Words("Resonance_unlock_slot_after{0}", row.level), isUnlockSlot: true);
    }

    protected void HandleClickAddState()
    {
        Resonance.CurSelectSpaceId = Space.id;
        ZovFrame.ShowFrame(FrameEnum.ResonanceSelectUI);
    }

    protected void HandleClickWaitState()
    {
        // A wait that is already over is redrawn without a price; with WaitSeconds or more left
        // the tap does nothing.
        long left = ResonanceModule.SecondsLeft(Space);
        if (left <= 0) Init(indexSpace);
        else if (left < ResonanceModule.WaitSeconds)
            OfferFor(Parameters.ResonanceWaitPrice, Words("Resonance_cooldown{0}", ResonanceCoolDown.TimeFormat(left)), isUnlockSlot: false);
    }

    protected void HandleClickResonanceState()
    {
        // The next hero sits where the question about this one is answered.
        if (ZovFrameManager.Instance!.StillCloses()) return;
        // Kept from the tap, since Init may give this view another slot while the question is
        // open: TakeOut uses the copy, the redraw uses indexSpace.
        int index = indexSpace;
        ZovFrame.Ask("Resonance_cancel", () =>
        {
            Resonance.TakeOut(index);
            if (this.Exists()) Init(indexSpace);
        });
    }

    void OfferFor(int price, string question, bool isUnlockSlot)
    {
        // The next slot lies where the question about this one is answered.
        if (ZovFrameManager.Instance!.StillCloses()) return;
        int index = indexSpace;
        // Joined delegates run in order, so the tips close before the unlocking starts.
        Action close = ZovFrame.HideTips;
        ZovFrame.ShowTips("TIPS", question, new("cancel", close),
            new("Resonance_early_unlock", close + (() => Resonance.UnlockSpaceByDia(index, price, isUnlockSlot)), [price]));
    }
}

/// <summary>The time that a slot still waits. It reads the server's clock, so it is right after any pause.</summary>
public sealed class ResonanceCoolDown : Component
{
    public required Text timeTxt;

    ResonanceSpaceData? waiting;
    Action? over;

    public long Cdtime { get; private set; }

    public static ResonanceCoolDown Make(Area at)
    {
        var time = Skin.Title("", 32, At.Fill());
        return new ResonanceCoolDown { timeTxt = time }.On(at, time);
    }

    protected override void EachFrame()
    {
        // Goes on only when the whole second has changed and the record still waits, so the text
        // isn't rewritten each frame.
        if (waiting is not { state: WAIT } || ResonanceModule.SecondsLeft(waiting) == Cdtime) return;
        RefreshText();
        if (Cdtime <= 0) over?.Invoke();
    }

    public static string TimeFormat(float second)
    {
        // 3725 leaves 5 seconds, then 62 % 60 = 2 minutes, then (62 - 2) / 60 = 1 hour: 01:02:05.
        // Hours don't wrap at 24.
        float seconds = second % 60;
        float minutes = (second - seconds) / 60 % 60;
        float hours = ((second - seconds) / 60 - minutes) / 60;
        return $"{hours:00}:{minutes:00}:{seconds:00}";
    }

    public void StartCountTime(ResonanceSpaceData space, Action over)
    {
        waiting = space;
        this.over = over;
        RefreshText();
    }

    void RefreshText()
    {
        // Cdtime may fall below zero, which still counts as over; only the text stops at 00:00:00.
        Cdtime = ResonanceModule.SecondsLeft(waiting!);
        timeTxt.Value = TimeFormat(Math.Max(Cdtime, 0));
    }
}
