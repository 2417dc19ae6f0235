/*
 * Shows how a fight ended, with one of three parts: the reward after a win, advice after a defeat,
 * or the score change in the arena. Init picks the part, sets the titles and fills a row for each
 * hero. The reward icons wait for OnAfterAnimation, which passes the stored drops to ShowExtra.
 * The way out is Back2Main, or after a defeat also one of the shortcut keys, which lead to a
 * window that may help.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

/// <summary>The end of a fight that can be lost: what it paid or what would help, and what each hero did.</summary>
[Template("Prefabs/ui/BattleResultFrame")]
public sealed class BattleResultFrame : ResultFrame
{
    const string winSoundKey = "bgm_win", failSoundKey = "bgm_defeat";
    const float IconSide = 148, IconGap = 20;

    public required SootyBand DTitle;
    public required Text LvText, ArenaScore, rewardTitle, Advice, ArenaTitle;
    public required Button ToStarupBtn, ToEquipUpBtn, ToLotteryBtn, ToLotteryEquipBtn;
    public required Node content1, RewardGo, FailTipGo, Arena;
    public required BattleCountItem[] UICountItems;
    public required IconLoader icontemp;

    /// <summary>
    /// Kept from Init until the opening animation ends, when OnAfterAnimation shows them.
    /// </summary>
    List<ItemObj> drops = [];

    protected override Node Tree()
    {
        UICountItems = [.. Enumerable.Range(0, GameController.Slots).Select(_ => BattleCountItem.Make())];
        icontemp = IconLoader.Nameless(At.Centre(IconSide, IconSide));
        // This is the template that ShowExtra copies. It stays a child of content1, and being
        // switched off keeps it out of the count there.
        icontemp.Node.Active = false;
        content1 = Dock.Shelf(nameof(content1), At.Left(0), IconGap, icontemp);
        return Frame("ui_win", DTitle = SootyBand.Above(),
            LvText = Skin.Label("", 46, At.Top(60, 22, PaperMargin)),
            RewardGo = Part(nameof(RewardGo),
                Skin.Glow(At.Centre(760, 250, y: -16), Lacquer.Sun.Light),
                rewardTitle = Skin.Label("REWARD", 32, At.Top(44), Hues.Quiet),
                new Node("Icons", At.Inset(top: 30), new Scroll { Content = content1.Area, Across = true }, content1)),
            FailTipGo = Part(nameof(FailTipGo),
                Advice = Skin.Label("ui_lose_text", 32, At.Top(44, -8), Hues.Quiet),
                Skin.Row(At.Bottom(172, 16), 24,
                    ToStarupBtn = Shortcut("star_up", "ui_lose_star"),
                    ToEquipUpBtn = Shortcut("attack", "ui_lose_belongings"),
                    ToLotteryBtn = Shortcut("ticket_hero", "ui_lose_draw"),
                    ToLotteryEquipBtn = Shortcut("ticket_gear", "ui_lose_draw_gear"))),
            Arena = Part(nameof(Arena),
                ArenaTitle = Skin.Label("ui_arena_credit", 40, At.Top(50)),
                Skin.Amount("ranks", ArenaScore = Skin.Title("", 104, At.Centre(0, 130)), At.Bottom(150, 30))),
            new Node("Heroes", [At.Bottom(496, 38, PaperMargin), new Stack { Gap = 10 }, BattleCountItem.Headings(), .. UICountItems]));
    }

    public static void Open(bool win, List<ItemObj> drops) => ShowFrame(FrameEnum.BattleResultFrame, [win, drops]);

    public override void Init(object[] objects)
    {
        // As Open passes win first and it is read at 1, the drops follow at 2.
        bool win = (bool)objects[1], arena = fs.Type == TaskType.Arena;
        drops = (List<ItemObj>)objects[2];
        AudioModule.Instance.Sound_Custom(win ? winSoundKey : failSoundKey);
        RewardGo.Active = win && !arena;
        FailTipGo.Active = !win && !arena;
        Arena.Active = arena;
        LvText.Value = $"{LocalModule.Local("LV")} {fs.TaskLv}";
        LvText.Node.Active = fs.Type == TaskType.Task_Main;
        // MoveUp adds to the present position, so a second call would shift the parts again.
        if (!LvText.Node.Active) MoveUp(RewardGo, FailTipGo, Arena);
        if (!win) AttachShortcuts();
        else if (fs is { Type: TaskType.Task_Main, IsEncore: false } && fs.TaskLv == FloorFightData.GetNum())
        {
            // The reward's title takes over the level text before the next line overwrites it.
            // This happens after a win that is no encore, on the level whose number equals
            // FloorFightData.GetNum().
            rewardTitle.Value = LvText.Value;
            LvText.Value = "ui_result_home";
        }
        // The first drop that is a new hero, or null when there is none.
        VTitle.Newcomer = drops.Where(IsNewcomer).Select(drop => CreatureData.Get(drop.ID)).FirstOrDefault();
        // Comes after the usual titles so that an undecided fight replaces them.
        if (Room.Undecided) Advice.Value = ArenaTitle.Value = "ui_result_undecided";
        // Puts back the plain title, which may have been replaced by the level text above.
        Offer(taken: () => rewardTitle.Value = "REWARD");
        Conclude(win, () => Back2Main(win));
        if (!win) DTitle.Show(Band);

        var heroes = BattleCountModule.Instance.AllPartnerData();
        float[] most = BattleCountModule.Instance.EachMax(heroes);
        foreach (var (row, hero) in UICountItems.Zip(heroes.Values)) row.Init(hero, most);
        // Without the server's answer nothing has changed.
        if (arena) ArenaLook.ShowChange(ArenaScore, win, ArenaModule.Instance.battleEndInfo?.credit_diff ?? 0);
    }

    public override void OnAfterAnimation(FrameAniType aniType)
    {
        // Without the check on RewardGo, icons would also be made for a defeat or an arena fight,
        // where that part is hidden.
        if (aniType == FrameAniType.In && RewardGo.Active) ShowExtra(drops);
    }

    protected override void ShowExtra(List<ItemObj> items)
    {
        foreach (var item in items)
        {
            var icon = ObjTools.CopyObject(content1, icontemp.Node).Get<IconLoader>()!;
            icon.Node.Active = true;
            icon.Init(item, canClick: true);
            icon.PlayAnimation();
        }
        // A few stand in the middle; many begin at the left and scroll.
        int count = content1.Children.Count(child => child.Active);
        // An icon takes 148 + 20 = 168. In a width of 800, three icons leave (800 - 504 + 20) / 2
        // = 158 on both sides. Six would give -94, so the margin falls back to 20 and the row runs
        // on past the edge. The count includes icons from earlier calls.
        float margin = Math.Max((RewardGo.Area!.Width - count * (IconSide + IconGap) + IconGap) / 2, IconGap);
        content1.Get<Stack>()!.Padding = new(Left: margin, Right: margin);
        content1.Parent!.Get<Scroll>()!.Glide(float.MaxValue, 0.6f);
    }

    static Node Part(string name, params ReadOnlySpan<Thing?> content) => new(name, [At.Top(244, 88, PaperMargin), .. content]);

    static Button Shortcut(string icon, string key)
    {
        var words = Skin.OnLacquer(key, 30, Lacquer.Sky).On(At.Bottom(72, 14, 8));
        words.Wrap = true;
        return Skin.Key(Lacquer.Sky, At.Left(202), Skin.Icon(icon, At.Top(82, 8)), words);
    }

    /// <summary>Doubles of a hero come later on.</summary>
    static bool IsNewcomer(ItemObj drop) => drop.ItemType == ItemData.ItemEnum.Creature
        && DataModule.GetHeroDataDic().Values.Count(hero => hero.c == drop.ID) == 1;

    /// <summary>Into the middle of the room that the missing level leaves.</summary>
    static void MoveUp(params ReadOnlySpan<Node> parts)
    {
        // Shifts by 30 from wherever the part stands, rather than to a fixed place.
        foreach (var part in parts) part.Area!.Anchored += new Vector2(0, 30);
    }

    /// <summary>
    /// Called after a defeat only. Both lottery keys lead to the same frame, and the tag passed
    /// along tells them apart.
    /// </summary>
    void AttachShortcuts()
    {
        Attach(ToStarupBtn, FrameEnum.HeroStarUpUI);
        Attach(ToEquipUpBtn, FrameEnum.EquipCollisionFrame);
        Attach(ToLotteryBtn, FrameEnum.LotteryFrame, LotteryFrame.Tag.hero);
        Attach(ToLotteryEquipBtn, FrameEnum.LotteryFrame, LotteryFrame.Tag.equip);

        void Attach(Button key, params object[] window) => key.Clicked += () =>
        {
            // It stays for another second, in which no other way out may be taken.
            Node.Add(new Group { Clickable = false });
            World.ToMainDelayed(window);
        };
    }

    void Back2Main(bool success)
    {
        // Set before GoBack, so that it already holds when the way back begins; the line-up clears
        // it again in ShowArenaInfo.
        if (fs.Type == TaskType.Arena) World.isArenaBack = true;
        // Just a won main level goes on below; a defeat or any other type of fight takes the
        // common way back.
        if (!success || fs.Type != TaskType.Task_Main) GoBack();
        else
        {
            Hide();
            // Compares the theme of the player's level with that of the one before: at MainLv 11,
            // levels 10 and 11. If they differ, a new theme has begun and NewThemeReturn is sent
            // instead. At MainLv 1 the Max compares level 1 with itself, so level 0 is never
            // looked up.
            if (Theme(Math.Max(DataModule.MainLv - 1, 1)) == Theme(DataModule.MainLv)) GameController.LeaveVictory(fs);
            else NoticeTool.Broadcast(NoticeEnum.NewThemeReturn);
        }
        StorageModule.PageStream += "A";

        static int Theme(int level) => FloorFightData.Get(level).ThemeID;
    }
}
