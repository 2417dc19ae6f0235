namespace ZovGame;

/// <summary>Shows what was granted, one reward after the other, while the band looks on. Opened with a list of stacks.</summary>
[Template("Prefabs/ui/GetItemsFrame")]
public sealed class GetItemsFrame : ZovFrame
{
    const int MostInRow = 5, Few = 3;
    const float Beat = 0.8f, SlideSeconds = 0.1f, ReturnSeconds = 0.5f;
    // The rows are laid out in small units and shown enlarged.
    const float Step = 65, Cell = 56, RowStep = 90, Zoom = 3, ZoomForFew = 3.9f;
    const float Margin = 56, MostRowsInSight = 3.4f;

    static readonly Clip Settling = new("settle", 0.7f, static (node, share) => node.GetAbove<GetItemsFrame>()!.Wave(share))
    {
        Events = { new(0, nameof(GetItemsFrameAnimHandler.ShowResolve)) },
    };

    public required Icon icontemp;
    public required Node content, movetrans, Tray;
    public required Button close, maskbtn;
    public required ClipPlayer animation;
    public required Scroll Rows;
    public required Text SkipHint;
    public required Celebration Party;

    readonly List<Routine> timers = [];
    bool fast;

    public List<Icon> icons { get; } = [];

    /// <summary>A late answer may open the window over a paused fight, where game time never comes.</summary>
    bool Paused => Clock.Scale == 0;

    protected override Node Tree()
    {
        icontemp = Template.Make<Icon>();
        icontemp.Node.Add(new RoundFill { Color = Lacquer.Ink.WithAlpha(0.5f), Radius = Cell / 5 });
        content = new("content", At.Top(0), new Grid { Cell = new(Cell), Gap = new(Step - Cell, RowStep - Cell), Align = 0.5f }, icontemp);
        movetrans = new("movetrans", At.Centre(0, 0), content);
        var sheet = new Node("Sheet", At.Top(0), new Node("Zoom", At.Spot(Anchor.Top, 0, 0, y: -Margin), movetrans));
        // So small and so high that no key of the draw page that costs diamonds lies behind it.
        close = Skin.Key("ui_continue", Lacquer.Sun, At.Spot(Anchor.Bottom, 440, 128, y: -129), size: 60);
        close.Node.Add<Pop>().Node.Active = false;
        Tray = new("Tray", new Area { AnchorMin = new(0, 0.5f), AnchorMax = new(1, 0.5f), Anchored = new(0, -130) },
            animation = new() { Clips = [Settling] }, new GetItemsFrameAnimHandler { iconsParent = content },
            Party = Celebration.Above("REWARD"),
            new Plate { Lacquer = Lacquer.Sun, Radius = 12 }.On(At.Inset(-40, -16, -40, -22)),
            new RoundFill { Color = Hues.Night, Line = 4, LineColor = Lacquer.Ink }.On(At.Inset(-40, 0, -40)),
            Skin.Glow(At.Inset(60, 0, 60), Lacquer.Plum.Face),
            Rows = new Scroll { Content = sheet.Area }.On(At.Fill(), sheet),
            SkipHint = Skin.Title("ui_tap_to_skip", 38, At.Spot(Anchor.Bottom, 900, 60, y: -120)),
            close);
        return new(nameof(GetItemsFrame), this, At.Fill(), FrameClips.Shade(color: Lacquer.Ink.WithAlpha(0.92f)), FrameClips.Panel(Tray),
            maskbtn = Skin.Catcher(At.Fill(), Skin.Tick()));
    }

    protected override void WhenEnabled() => LogicModule.Instance.Active(GuideStep.RewardShown);

    protected override void WhenDisabled() => LogicModule.Instance.Active(GuideStep.RewardClosed);

    /// <summary>Equal prizes add up, and stand where the first of them was.</summary>
    public static void Show(List<ItemObj> items) => ShowFrame(FrameEnum.GetItemsFrame,
        [items.GroupBy(item => ItemTools.CanCombine(item.ID) ? (object)item.ID : item)
            .Select(equal => equal.Count() == 1 ? equal.First() : new(equal.First().ID, equal.Sum(item => item.Value))).ToList()]);

    /// <summary>Opens nothing for an empty list.</summary>
    public static void ShowAny(List<ItemObj> items)
    {
        if (items.Count > 0) Show(items);
    }

    public override void Init(object[] objects)
    {
        var stacks = (List<ItemObj>)objects[1];
        int onerownum = Math.Min(MostInRow, stacks.Count);
        MakeRoom(stacks.Count, onerownum);
        foreach (var (index, stack) in stacks.Index())
        {
            var icon = icontemp.Copy(content);
            icon.Init(stack.ID, stack.Value);
            if (stack.Level > 0) icon.Modify_HeroItem(stack.Level);
            icons.Add(icon);
            icon.Hide();
            icon.CanClick = false;
            Later(index * Beat, () => Reveal(index, onerownum));
        }
        icontemp.Node.Active = false;
        close.Clicked += Leave;
        Later(stacks.Count * Beat, Finish);
        maskbtn.Clicked += Skip;
    }

    public override void OnAfterAnimation(FrameAniType aniType) => Log.Debug("完成动作类型" + aniType);

    public void Move(float x) => Slide(x, SlideSeconds);

    public void Finish()
    {
        Slide(0, ReturnSeconds);
        Rows.Glide(0, ReturnSeconds);
        SkipHint.CrossFade(0, SlideSeconds);
        Later(ReturnSeconds, () =>
        {
            animation.Play();
            maskbtn.Node.Active = false;
            close.Node.Active = true;
            foreach (var icon in icons) icon.CanClick = true;
            Party.Cheer();
        });
    }

    void MakeRoom(int count, int columns)
    {
        float rows = Math.Max(1, (count + MostInRow - 1) / MostInRow), zoom = count <= Few ? ZoomForFew : Zoom;
        movetrans.Parent!.Scale = new(zoom, zoom, 1);
        content.Get<Grid>()!.Columns = columns;
        Rows.Content!.Height = Height(rows);
        Tray.Area!.Height = Height(Math.Min(rows, MostRowsInSight));

        float Height(float shown) => Margin + shown * RowStep * zoom;
    }

    /// <summary>A closed window lingers for its clip, and must reveal nothing more meanwhile.</summary>
    void Later(float seconds, Action action)
    {
        timers.Add(Run(Paused ? TimeTools.DelayCallback(seconds, IfOpen) : TimeTools.DelayScaleCallback(seconds, IfOpen)));

        void IfOpen()
        {
            if (ZovFrameManager.Instance!.Listed.Contains(this)) action();
        }
    }

    void Reveal(int index, int columns)
    {
        icons[index].Show();
        AudioModule.Instance.Sound_Custom("btn4");
        if (columns > Few) Move(((columns - 1) * 0.5f - index % columns) * Step);
        Rows.Glide(Math.Clamp((index / columns - 2) * RowStep * Zoom, 0, Rows.Range), SlideSeconds);
    }

    void Slide(float x, float seconds)
    {
        float from = movetrans.Position.X;
        timers.Add(this.Tween(seconds, Move, Eases.OutCubic, real: Paused));

        void Move(float share) => movetrans.Position = movetrans.Position with { X = float.Lerp(from, x, share) };
    }

    void Skip()
    {
        if (fast) return;
        fast = true;
        foreach (var icon in icons)
        {
            icon.FastShow();
            icon.CanClick = true;
            icon.ShowResolve();
        }
        foreach (var timer in timers) timer.Stop();
        Finish();
    }

    /// <summary>A hop runs through each row from left to right.</summary>
    void Wave(float share)
    {
        for (int i = 0; i < icons.Count; i++)
        {
            float start = i % MostInRow * 0.12f;
            icons[i].show.Area!.Anchored = new(0, 7 * Eases.Hump(share.Between(start, start + 0.45f)));
        }
    }

    void Leave()
    {
        GameController.Instance.TakeInNewcomers();
        Hide();
    }
}

/// <summary>Makes sure that every double has turned over once the rewards have settled.</summary>
public sealed class GetItemsFrameAnimHandler : AnimEventHandler
{
    public required Node iconsParent;

    public void ShowResolve()
    {
        foreach (var icon in iconsParent.AllBelow<Icon>()) icon.ShowResolve();
    }
}
