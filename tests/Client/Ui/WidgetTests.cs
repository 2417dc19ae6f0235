/*
 * Checks the basic widgets: text, buttons, toggles, input field, list, sprite film, fade, stick,
 * touch block and canvas scaling. Tests hang a widget with `Show`, drive it by pointer, keyboard
 * or notice, and run the clock as far as needed. Callbacks write words into `heard`, so one
 * comparison covers both which events came and their order; `game.Heard` holds the sounds instead.
 * Each case has its own instance and game.
 */
namespace Client.Tests;

public sealed class WidgetTests : IDisposable
{
    static readonly Vector2 Middle = new(540, 960);

    readonly Game game = Game.Empty();
    readonly List<string> heard = [];

    Pointer Pointer => game.Stage.Pointer;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ATextTranslatesKeysShowsTheRestAndKeepsItsKeyThroughStyleAndCopy()
    {
        game.Stage.Assets.Add("Prefabs/font/title", () => new Node("title", new Text { Size = 70, Value = "sample" }));
        var label = Show(new TextEx { Value = "ALCHEMIST", Localization = true, m_UseStyle = true, m_Style = "title" }.On(At.Top(90)));
        var plain = Show(new TextEx { Value = "ALCHEMIST" }.On(At.Top(90)));
        string english = label.text;
        // The style brings its size of 70, but the height of 90 given by the caller must stay.
        Assert.Equal((LocalModule.Local("ALCHEMIST"), 70, 90), (english, label.Size, label.Node.Area!.Height));

        // Copied while the label still holds its key: the copy follows the change of language,
        // whereas the label, overwritten with a literal, keeps "1,200".
        var copy = label.Copy();
        label.text = "1,200";
        LocalModule.Instance.SetDicByLanguage(22);
        // Sent after the dictionary is changed, so that the texts look their keys up in the new
        // language.
        NoticeTool.Broadcast(NoticeEnum.CHANGE_LANGUAGE_UI);
        Assert.NotEqual(english, copy.text);
        Assert.Equal(("1,200", LocalModule.Local("ALCHEMIST"), "ALCHEMIST"), (label.text, copy.text, plain.text));

        // Null is stored as empty text and also drops the key, or the next change of language
        // would bring the old word back.
        copy.text = null;
        Assert.Equal(("", ""), (copy.text, copy.storekey));
    }

    /// <summary>
    /// The same 0.7 seconds make a long press at speed 1 and a short one at speed 0, since the hold
    /// is measured in game time. Wandering 300 units leaves the button, which ends the hold and
    /// costs the click.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0, 1, "short click")]
    [InlineData(0.7f, 0, 1, "long repeat repeat repeat end click")]
    [InlineData(0.7f, 0, 0, "short click")]
    [InlineData(0.7f, 300, 1, "short")]
    public void APressIsLongAfterItsGameTimeOnTheButton(float seconds, float wander, float speed, string events)
    {
        Show(Listened());
        game.Stage.Clock.Scale = speed;
        Pointer.Press(Middle);
        Pointer.Move(Middle + new Vector2(wander));
        game.Run(seconds - Clock.Frame * 1.5f);
        Pointer.Release(Pointer.Position);
        Assert.Equal(events, string.Join(' ', heard));
    }

    [Fact]
    public void APressThatBecomesAScrollIsNeitherShortNorLong()
    {
        // The page is far taller than the screen, so the drag over the button has something to
        // scroll.
        var page = new Node("page", At.Top(4000), Listened());
        Show(new ZovScrollRect { Content = page.Area, onBeginDragCall = () => heard.Add("drag") }.On(At.Fill(), page));
        game.Drag(Middle, new(0, 400), 1);
        Assert.Equal(["drag"], heard);
    }

    [Fact]
    public void AButtonSoundsBesideItsClickAndItsLockHoldsHalfASecond()
    {
        var guard = new ButtonFastLock();
        var button = Listened();
        Show(button).Node.Add(new ButtonSound { PressUpEventKey = "btn1" });
        button.Node.Add(guard).IsLock = true;
        game.Tap(button);
        // The tap is made while the lock is set and is still heard; the lock only has to report
        // its state and open by itself after half a second.
        Assert.Equal(["short", "click"], heard);
        Assert.Single(game.Heard);

        game.Run(0.4f);
        Assert.True(guard.IsLock);
        game.Run(0.1f);
        Assert.False(guard.IsLock);
    }

    [Fact]
    public void ALockedToggleCallsBackAndTheCopyOfAnOpenOneChangesItsOwnParts()
    {
        // Width 100 and black are the starting state; switched on, the part is hidden, 150 wide
        // and white.
        var glow = new Image { Color = Color.Black }.On(At.Centre(100, 50));
        var looks = new ToggleSelfChange
        {
            ActiveControl = [new(glow.Node, InActive: true)],
            ScaleControl = [new(glow.Node.Area, 1.5f)],
            ColorControl = [new(glow, Color.Black, Color.White)],
        };
        var tab = Show(new ToggleEx().On(At.Fill(), new RoundFill(), looks, glow));
        // A toggle can't be clicked until `SetCanClick(true)`: the tap runs this callback and
        // leaves it off.
        tab.SetCallBack(() => heard.Add("locked"));
        game.Tap(tab);
        Assert.Equal((false, "locked"), (tab.IsOn, Assert.Single(heard)));

        tab.SetCanClick(true);
        // Copied after unlocking, so the copy can be clicked. Its changes must point at its own
        // image, which is why the first `glow` has to stay active.
        var copy = tab.Copy();
        var own = copy.Node.GetBelow<Image>()!;
        game.Run(0.4f);
        game.Tap(copy);
        Assert.Equal((false, 150, Color.White, true), (own.Node.Active, own.Node.Area!.Width, own.Color, glow.Node.Active));
        game.Tap(copy);
        // Scaling up and back may leave a tiny float error, hence the rounding.
        Assert.Equal((true, 100, Color.Black), (own.Node.Active, MathF.Round(own.Node.Area.Width, 2), own.Color));
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("Bo", false)]
    public void APlaceholderLeavesOnSelectAndComesBackToAnEmptyField(string typed, bool back)
    {
        var field = new InputFieldEx { Label = new Text().On(At.Fill()), Placeholder = new Text().On(At.Fill()) };
        game.Tap(Show(field.On(At.Top(90), new Image(), field.Label, field.Placeholder)));
        Assert.False(field.Placeholder.Live);
        game.Stage.Keyboard.Type(typed);
        game.Stage.Keyboard.Press(Key.Enter);
        Assert.Equal(back, field.Placeholder.Live);
    }

    /// <summary>
    /// Cells of 200 in a height of 700 fill 3.5 places, so four are made, and at once, as no frame
    /// runs before they are read.
    /// </summary>
    [Fact]
    public void AListIsFilledAtOnceFromAHiddenCellAndTakesItsCellsBackFromThePool()
    {
        var item = new Node("row", At.Top(200), new Row()) { Active = false };
        var list = Show(new RecyclingList { Gap = default }.On(At.Top(700), new InitVirtualScroll { item = item }, item));
        list.Node.Get<InitVirtualScroll>()!.Init(100);
        Assert.Equal([0, 1, 2, 3], list.Cells.Select(cell => cell.Get<Row>()!.Index));

        list.Node.Get<InitVirtualScroll>()!.Init(1);
        // Five rows exist in all: the hidden pattern, three returned cells and the one in use. A
        // sixth would mean that the list had built a new cell instead of reusing one.
        Assert.Equal([-1, -1, -1, -1, 0], list.Node.AllBelow<Row>().Select(row => row.Index).Order());
        Assert.Equal(0, Assert.Single(list.Node.AllBelow<Row>(), row => row.Live).Index);
    }

    /// <summary>
    /// A sprite lasts 1/25 = 0.04 s, so each run of 0.05 s moves on by one and the remainder is not
    /// saved up: after 0.2 s the film has made four steps, not five.
    /// </summary>
    [Fact]
    public void SpritesLoopAndAShorterSequenceTakesOver()
    {
        Sprite[] sprites = [.. Enumerable.Range(0, 4).Select(i => Sprite.Placeholder with { Name = $"{i}" })];
        var image = new Image();
        var film = Show(new ImageAnimation { image = image, frameRate = 25 }.On(new Area(), image));
        string Next()
        {
            game.Run(0.05f);
            return image.Sprite!.Name;
        }

        film.InitSpriteSource(sprites);
        Assert.Equal(("1230123", Sprite.Placeholder.NativeSize), (string.Concat(Enumerable.Range(0, 7).Select(_ => Next())), image.Node.Area!.Size));
        film.InitSpriteSource(sprites[..2]);
        // The film stood at 3, and the next step wraps to 0 in the shorter sequence; starting
        // afresh would read "10", as the first film began with 1.
        Assert.Equal("01", Next() + Next());
    }

    [Fact]
    public void AFadeRunsInRealTimeAndSparesWhatIsHidden()
    {
        var shown = new Image().On(At.Fill());
        var hidden = new Image().On(At.Fill());
        hidden.Node.Active = false;
        game.Stage.Clock.Scale = 0;
        Show(new ZovFade().On(At.Fill(), shown, hidden)).Fade(1, 0);
        game.Run(0.75f);
        // With the clock stopped, three quarters of a second still take the shown image from 1 to
        // 0.25.
        Assert.Equal((0.25f, 1), (MathF.Round(shown.Fade, 2), hidden.Fade));
    }

    [Fact]
    public void TheStickFollowsTheFingerThatHoldsItWithinItsRadius()
    {
        Node knob = new("knob", new Area()), foot = new("foot", new Area()), rest = new("rest", new Area());
        var stick = Show(new Zovdynamicstick { stick = knob.Area!, bg = foot.Area!, rect = rest.Area! }.On(At.Fill(), new Image(), rest, foot, knob));
        stick.Listen(NoticeEnum.HANDLE_CONTROL, objects => heard.Add($"{objects[0]}"));
        Pointer.Press(new(200, 300));
        // The finger is 300 units from where it pressed, beyond the radius, so the position is
        // held at length 1.
        Pointer.Move(new(500, 300));
        Assert.Equal((true, new Vector2(1, 0)), (stick.IsControlling(), stick.GetPos()));

        // Another finger's release ends the control, but the knob stays until the finger that
        // pressed lets go.
        stick.Up(new Pointer(game.Stage, id: 1));
        Assert.Equal((false, true), (stick.IsControlling(), knob.Active));
        Pointer.Release(new(500, 300));
        Assert.Equal((false, Vector2.Zero, "True False"), (knob.Active, stick.GetPos(), string.Join(' ', heard)));
    }

    /// <summary>
    /// Each frame takes 0.02 s off the block, so 0.5 s last 25 frames. A new time replaces the rest
    /// only if it is longer: 0.1 s at frame 5 would end at 10 and changes nothing, while 1 s gives
    /// 5 + 50 = 55.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 5)]
    [InlineData(0.5f, 0.1f, 25)]
    [InlineData(0.3f, 1, 55)]
    public void TheBlockLastsForTheLongerTimeAtOneStepAFrame(float first, float fiveFramesLater, int frames)
    {
        var blocker = Show(Template.Make<ZovTouchManager>()).maskbtn.Node;
        game.Run(2);
        long start = game.Stage.Clock.Frames;
        NoticeTool.Broadcast(NoticeEnum.TOUCH_MASK_BUSY, first);
        game.Run(5 * Clock.Frame);
        NoticeTool.Broadcast(NoticeEnum.TOUCH_MASK_BUSY, fiveFramesLater);
        game.RunUntil(() => !blocker.Active);
        Assert.Equal(frames, game.Stage.Clock.Frames - start);
    }

    /// <summary>
    /// Six taps take about two and a half seconds, well within the block of ten, so it is the count
    /// that lets the sixth through. The second round shows that counting starts again with a new
    /// block.
    /// </summary>
    [Fact]
    public void OnlyTheSixthTapGetsThroughEachNewBlock()
    {
        Show(Listened());
        Show(Template.Make<ZovTouchManager>());
        for (int block = 0; block < 2; block++)
        {
            NoticeTool.Broadcast(NoticeEnum.TOUCH_MASK_BUSY, 10f);
            for (int tap = 0; tap < 6; tap++)
            {
                game.Drag(Middle, default, Clock.Frame);
                game.Run(0.4f);
            }
        }
        Assert.Equal(2, heard.Count(news => news == "click"));
    }

    /// <summary>
    /// 600 by 960 is wider in proportion than 1080 by 1920, so the height is kept at 1920 and the
    /// width grows to 600 × 2 = 1200. A taller screen keeps the width and gains height.
    /// </summary>
    [Theory]
    [InlineData(1080, 2340, 1080, 2340)]
    [InlineData(600, 960, 1200, 1920)]
    public void TheWholeDesignStaysOnAResizedScreen(int width, int height, int wide, int high)
    {
        var canvas = new Node("canvas", new ZovCanvusSettings(), new Canvas()) { Parent = game.Stage.Scene };
        game.Stage.Resize(new(width, height));
        game.Frame();
        Assert.Equal(new(wide, high), canvas.Area!.Size);
    }

    /// <summary>
    /// The insets leave a button around `Middle`, where the tests press.
    /// </summary>
    ButtonEx Listened()
    {
        var button = new ButtonEx().On(At.Inset(400, 800, 400, 800), new Image());
        button.OnShortPress += () => heard.Add("short");
        button.OnLongPress += () => heard.Add("long");
        button.OnLongPressing += () => heard.Add("repeat");
        button.OnLongPressEnd += () => heard.Add("end");
        button.Clicked += () => heard.Add("click");
        return button;
    }

    /// <summary>
    /// Runs no frame, so tests that need time to pass must run the clock themselves.
    /// </summary>
    T Show<T>(T widget) where T : Component
    {
        new Node("canvas", new Canvas(), widget).Parent = game.Stage.Scene;
        return widget;
    }

    sealed class Row : Component, VirtualListItem
    {
        /// <summary>
        /// -1 marks a row that holds no entry: one never filled, or one given back to the pool.
        /// </summary>
        public int Index = -1;

        public void Init(int index) => Index = index;

        public void ScrollCellReturn() => Index = -1;
    }
}
