/*
 * Runs the head of a challenge. Init ties it to the room, whose clock and damage tiers redraw the
 * time and the bar with each change. A dropped reward makes the box jump and becomes a
 * BossRewardItem that flies to its counter. On landing the item calls Credit, whose notice leads
 * back to PickUp, so the counters show what has been collected and not what has dropped.
 */
using static ItemData;

namespace ZovGame;

/// <summary>The head of a fight against the clock: the time left, the way to the next box, and what the player has picked up.</summary>
public sealed class ChallengeBoard : Component
{
    const long LastSeconds = 10;

    /// <summary>
    /// The sine runs through two periods in half a second, so the box tilts twice to each side, by
    /// up to 16 times the leap.
    /// </summary>
    static readonly Clip BossBoxJump = new(nameof(BossBoxJump), 0.5f, static (box, share) =>
    {
        float leap = Eases.Hump(share);
        box.Scale = new(1 + 0.35f * leap, 1 + 0.45f * leap, 1);
        box.Angle = 16 * leap * MathF.Sin(share * MathF.Tau * 2);
    });

    public required Text BossTimeLeft, SliderValue, BoxNumText, CoinNumText, DiaNumText, DustNumText;
    public required Slider BossSlider;
    public required Image BoxImage;

    int Coin, Dia, Dust, Box;

    /// <summary>
    /// The caller makes the pause key and keeps it for wiring; here it only gets its place.
    /// </summary>
    public static ChallengeBoard Make(Button pause)
    {
        var bar = Skin.Bar(Lacquer.Sun, At.Inset(290, 66, 230, 156));
        var board = new ChallengeBoard
        {
            BossTimeLeft = Skin.Label("", 46, At.Inset(66, 0, 16), Color.White),
            BossSlider = bar,
            SliderValue = bar.Count,
            BoxImage = Skin.Icon("box_idle_1", At.TopRight(104, 104, x: 160, y: 32)),
            BoxNumText = new() { Value = "0" },
            CoinNumText = new() { Value = "0" },
            DiaNumText = new() { Value = "0" },
            DustNumText = new() { Value = "0" },
        };
        board.BoxImage.Node.Add(new ClipPlayer { Clips = [BossBoxJump], Real = true });
        return board.On(At.Top(266),
            Skin.Pill(At.TopLeft(220, 68, x: 44, y: 54), Skin.Icon("clock", At.Spot(Anchor.Left, 80, 80, x: 22)), board.BossTimeLeft),
            bar,
            board.BoxImage,
            Skin.Row(At.Top(56, 166), 40,
                Skin.Currency("gold", board.CoinNumText, At.Left(250)),
                Skin.Currency("diamond", board.DiaNumText, At.Left(190)),
                Skin.Currency("dust", board.DustNumText, At.Left(190)),
                Skin.Currency("gift", board.BoxNumText, At.Left(160))),
            pause);
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.BOSS_TOPUPDATE, objects => PickUp((int)objects[0], (int)objects[1]));

    /// <summary>
    /// Static, so that a reward in flight needs no reference to the board that listens.
    /// </summary>
    public static void Credit(int item, int count) => NoticeTool.Broadcast(NoticeEnum.BOSS_TOPUPDATE, item, count);

    public void Init(RoomFight room)
    {
        room.RewardDropped += Drop;
        // Otherwise a room that outlives the board would go on calling it.
        OnceDisabled(() => room.RewardDropped -= Drop);
        if (room.CountDown is { } clock)
        {
            clock.Changed += () => ShowTime(clock.BossTime);
            // Drawn once by hand, because Changed speaks up only at the next change.
            ShowTime(clock.BossTime);
        }
        if (room.fs.Type == ConfigInGame.TaskType.Task_Egg) PictureOf(BoxNumText).Get<Image>()!.Sprite = Art.Icon("egg");
        if (room.Tiers is not { } tiers) return;
        tiers.Changed += () => ShowTier(tiers);
        ShowTier(tiers);
    }

    static string Big(BigInteger number) => UITools.ShowBigNumber(number).TrimEnd();

    void ShowTime(long seconds)
    {
        // The clock's handler is never taken off, so a tick can still come when the board is gone.
        // ShowTier checks for the same reason.
        if (!Live) return;
        BossTimeLeft.Value = TimeTools.Sec_to_hms(seconds);
        // 11 seconds are still white, 10 are coral.
        BossTimeLeft.Color = seconds > LastSeconds ? Color.White : Lacquer.Coral.Light;
    }

    void ShowTier(DamageTiers tiers)
    {
        if (!Live) return;
        SliderValue.Value = $"{Big(tiers.Shown)}/{Big(tiers.DamageValue)}";
        BossSlider.Value = tiers.Share;
    }

    void Drop(Node enemy, int id, int amount)
    {
        BoxImage.Node.Get<ClipPlayer>()!.Play();
        AudioModule.Instance.Sound_Custom("loot_drop");
        // The target is the picture beside the counter that PickUp will raise for this id.
        Template.Make<BossRewardItem>().Init(enemy, PictureOf(CounterOf(id)), id, amount);
    }

    /// <summary>
    /// Counts on the counter's text having a neighbour named Icon under the same parent.
    /// </summary>
    static Node PictureOf(Text counter) => counter.Node.Parent!.Find("Icon")!;

    Text CounterOf(int id) => ItemTools.GetIDEnum(id) switch
    {
        ItemEnum.Diamond => DiaNumText,
        ItemEnum.Gold => CoinNumText,
        ItemEnum.Dust => DustNumText,
        _ => BoxNumText,
    };

    /// <summary>
    /// Boxes count one for each item whatever its amount; the other kinds add the amount. Gold is
    /// summed as a long and then capped, so 2147483000 and 1000 more show 2147483647 instead of
    /// wrapping below zero.
    /// </summary>
    void PickUp(int id, int amount) => CounterOf(id).Value = Big(ItemTools.GetIDEnum(id) switch
    {
        ItemEnum.Diamond => Dia += amount,
        // As the fight pays it.
        ItemEnum.Gold => Coin = int.CreateSaturating((long)Coin + amount),
        ItemEnum.Dust => Dust += amount,
        ItemEnum.Egg => Box += amount,
        _ => ++Box,
    });
}
