using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>What the two windows at a fight's end share: a paper under the band, the offer to double the rewards, and the way home.</summary>
public abstract class ResultFrame : ZovFrame
{
    protected const float PaperHeight = 880, PaperMargin = 40;

    const float OfferHeight = 108, OfferGap = 32, CheersApart = 4;
    /// <summary>The keys lie where the heroes' cards were, on which many players still drum, so they come only when the end has been seen.</summary>
    const float SeenAfter = 1;

    public required Button DoubleRewardBtn_2, Back2MainBtn_1, Back2MainBtn_2;
    public required Node Sheet, NodeDouble, NodeSingle;
    public required AdShowCount adshowcount;
    public required Celebration VTitle;
    public required Pop Keys;

    protected static GameController World => GameController.Instance;
    protected static RoomFight Room => World.roomFight!;
    protected static FightStruct fs => Room.fs;
    /// <summary>The creatures of those who fought, who need not be the main team.</summary>
    protected static int[] Band => [.. fs.herobuildlist.OfType<CreatureBuild>().Select(hero => hero.creatureid)];

    protected override void WhenEnabled() => this.Listen(NoticeEnum.TASK_REWARD_EXTRA, objects =>
    {
        // On a slow line that of an earlier fight may come only now.
        if (objects is [_, RoomFight other] && other != Room) return;
        AudioModule.Instance.Sound_Custom("ui_reward");
        ShowExtra((List<ItemObj>)objects[0]);
    });

    /// <summary>The paper and its keys keep together round the middle, however tall the screen is.</summary>
    /// <param name="above">Stands on the paper's upper edge beside the celebration.</param>
    protected Node Frame(string titleKey, Thing? above, params ReadOnlySpan<Thing?> content)
    {
        VTitle = Celebration.Above(titleKey);
        VTitle.Node.Active = false;
        DoubleRewardBtn_2 = Skin.Key("ui_double", Lacquer.Sky, At.Top(OfferHeight, -OfferHeight - OfferGap, 230), "watch_ad", 44);
        Skin.Shine().Node.Parent = DoubleRewardBtn_2.Node;
        adshowcount = DoubleRewardBtn_2.Node.Add<AdShowCount>();
        Sheet = new(nameof(Sheet), At.Centre(960, PaperHeight, y: -260), VTitle, above, Skin.Paper(At.Fill(), content));
        return new(GetType().Name, this, At.Fill(), FrameClips.Ground(new RoundFill { Color = Hues.Shade }), FrameClips.Panel(
            Sheet,
            Keys = new Pop { Delay = SeenAfter }.On(At.Centre(960, 140, y: -820),
                NodeDouble = new(nameof(NodeDouble), At.Fill(), DoubleRewardBtn_2, Back2MainBtn_2 = HomeKey()),
                NodeSingle = new(nameof(NodeSingle), At.Fill(), Back2MainBtn_1 = HomeKey()))));
    }

    /// <param name="back">What the keys that lead home do.</param>
    protected void Conclude(bool win, Action back)
    {
        VTitle.Creatures = Band;
        VTitle.Node.Active = win;
        if (win) Every(CheersApart, VTitle.Cheer, first: CheersApart);
        if (VTitle.Newcomer != null) Keys.Play(Celebration.GreetedAfter);
        NodeDouble.Active = fs.AdDouble && win && fs.Type != TaskType.Arena;
        NodeSingle.Active = !NodeDouble.Active;
        if (NodeDouble.Active && DoubleRewardBtn_2.Node.Active) Sheet.Area!.Anchored += new Vector2(0, OfferHeight + OfferGap);
        Back2MainBtn_1.Clicked += back;
        Back2MainBtn_2.Clicked += back;
    }

    /// <param name="taken">Runs at the press, before the play.</param>
    protected void Offer(Action? taken = null)
    {
        adshowcount.reason = fs.Type switch
        {
            TaskType.Task_Coin => AdReason.GoldResultDouble,
            TaskType.Task_Diamond => AdReason.DiamondResultDouble,
            TaskType.Task_Egg => AdReason.EggResultDouble,
            _ => AdReason.ResultDouble,
        };
        DoubleRewardBtn_2.Clicked += () =>
        {
            DoubleRewardBtn_2.Node.Active = false;
            taken?.Invoke();
            var room = Room;
            adshowcount.Accept(() => FightActions.Double(room));
        };
    }

    protected abstract void ShowExtra(List<ItemObj> items);

    /// <summary>To the window from which the fight was entered. That takes a second, in which the road would lie empty.</summary>
    protected void GoBack()
    {
        Keys.Node.Active = false;
        Lingers = true;
        Hide();
        World.ToMainDelayed([.. fs.Back2Framedatas]);
    }

    /// <summary>In the same place at each fight's end, that of the key which began it: players tap it without looking.</summary>
    static Button HomeKey() => Skin.Key("ui_continue", Lacquer.Sun, At.Centre(560, 140), size: 58);
}
