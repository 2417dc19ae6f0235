/*
 * Shows the check-in days as a row of cups and lets Tilda pour the ones that are ready. Being
 * enabled, or hearing either notice, leads to Lay, which refreshes the cups and starts Serve
 * unless it is already running. Serve takes the first cup that waits, walks, bows and pours, until
 * none is left. Each TeaCup asks CheckinModule for its state and keeps for itself how full it is,
 * which is what ends its waiting. The scene only displays: no reward is granted here.
 */
namespace ZovGame;

/// <summary>Seven cups on a long table. Tilda walks to each one that is due and bows, which pours the tea out of her hat.</summary>
public sealed class TeaTable : Component
{
    const int Glazes = 7;
    const float FirstCup = 266, CupStep = 97, Reach = 198, Bow = -30, WalkSpeed = 420, StreamLength = 128, Corner = 116;

    public required Showcase Tilda;
    public required Node Stream;
    public required TeaCup[] Cups;

    Routine? serving;

    protected override Node Tree()
    {
        // The index in Cups is the place on the table, used by CupAt and Pour, while the day is
        // the key for CheckinModule. The two need not be equal.
        Cups = [.. CheckinData.GetKeys().Select((day, place) =>
            TeaCup.Of(day, At.Spot(Anchor.BottomLeft, 108, 95, x: CupAt(place), y: 120)))];
        Tilda = Skin.Figure("big/tilda",
            new Area { AnchorMin = new(0), AnchorMax = new(0), Pivot = new(0.5f, 0), SizeDelta = new(300, 290) });
        Tilda.Node.Area!.Anchored = new(Corner, 88);
        // The pivot is the top edge, so Pour can hang the stream from a point and let it grow
        // downwards. With height 0 it has no length before the first pour.
        Stream = new("Stream", new Area { AnchorMin = new(0), AnchorMax = new(0), Pivot = new(0.5f, 1), SizeDelta = new(13, 0) },
            new RoundFill { Color = Color.Hex(0xD9822B), Radius = 7 });
        return new(nameof(TeaTable), this, At.Top(420, 84, 40), new RoundFill { Color = Lacquer.Ink, Radius = 34 },
            new Node("Room",
            [
                At.Fill(5), new Mask { Radius = 29 }, Wall.Mint.On(At.Fill()),
                Skin.Glow(At.Centre(900, 520), Hues.Cream.Fade(0.55f)),
                Lamp(CupAt(1)), Lamp(CupAt(5)), Tilda, Table(), .. Cups, Stream,
            ]));
    }

    protected override void WhenEnabled()
    {
        this.Listen(NoticeEnum.CHECKIN_UPDATE, Lay);
        this.Listen(NoticeEnum.UPDATE_DAYS, Lay);
        Lay();
    }

    /// <summary>
    /// Day 7 gives cup_0 and day 8 gives cup_1, so more than seven days reuse the pictures.
    /// </summary>
    public static Sprite? CupOf(int day) => Art.Picture($"Images/market/cup_{day % Glazes}");

    static float CupAt(int place) => FirstCup + CupStep * place;

    static Image Lamp(float x) =>
        Skin.Picture(Art.Picture("Bench/lamp"), At.Spot(Anchor.TopLeft, 448, 336, x: x, y: -136)).Swaying(1.5f, 4 + x / 400);

    static Node Table() => new("Table",
    [
        At.Bottom(110, -10, -10), new RoundFill { Color = Hues.Cream, Line = 5 },
        .. Enumerable.Range(0, 12).Select(stripe =>
            new RoundFill { Color = Lacquer.Coral.Face.Fade(0.5f) }.On(At.Left(40, 20 + 80 * stripe, 5))),
        new RoundFill { Color = Lacquer.Coral.Face.Fade(0.5f) }.On(At.Bottom(36, 26)),
    ]);

    void Lay()
    {
        foreach (var cup in Cups) cup.Show();
        // One routine at a time, or two would pull Tilda both ways. A running one looks through
        // the cups anew each round, so it also finds a day that turns ready meanwhile.
        serving ??= Run(Serve());
    }

    IEnumerator<Wait> Serve()
    {
        while (true)
        {
            yield return Wait.RealSeconds(0.35f);
            int place = Array.FindIndex(Cups, cup => cup.Waits);
            if (place < 0) break;
            // She stops 198 short of the cup, so that her hat and not her feet is above it: for
            // place 0 that is 266 - 198 = 68.
            yield return WalkTo(CupAt(place) - Reach);
            yield return During(0.3f, share => Tilda.Node.Angle = Bow * Eases.OutBack(share));
            AudioModule.Instance.Sound_Custom("tea_pour");
            // The last step fills the cup to 1, which makes Waits false. Without that the next
            // round would choose the same cup again.
            yield return During(0.9f, share => Pour(place, share));
            yield return During(0.25f, share => Tilda.Node.Angle = Bow * (1 - Eases.InOut(share)));
            // After the walk home the loop looks once more before it ends, so a cup that became
            // ready during the walk is still served.
            if (!Cups.Any(cup => cup.Waits)) yield return WalkTo(Corner);
        }
        // Lets the next Lay start a new routine.
        serving = null;
    }

    Wait WalkTo(float x)
    {
        var area = Tilda.Node.Area!;
        var start = area.Anchored;
        var legs = Tilda.Node.GetBelow<Animator>()!;
        legs.Play("run");
        // The time follows from the distance, so her speed is the same on each walk: 97 between
        // neighbours takes about 0.23 seconds.
        return During(Math.Abs(x - start.X) / WalkSpeed, share =>
        {
            area.Anchored = start with { X = float.Lerp(start.X, x, share) };
            if (share >= 1) legs.Play("idle");
        });
    }

    /// <summary>
    /// With head at 1 and tail at 0 the stream is 128 long and its top is at 268. As tail grows the
    /// top sinks towards 140 and the length shrinks equally, so the lower end stays in the cup.
    /// </summary>
    void Pour(int place, float share)
    {
        float head = share.Between(0, 0.15f), tail = share.Between(0.85f, 1);
        Stream.Area!.Anchored = new(CupAt(place) - 4, 140 + StreamLength * (1 - tail));
        Stream.Area.Height = StreamLength * (head - tail);
        Cups[place].Fill(share.Between(0.15f, 1));
    }

    /// <summary>
    /// Starts the tween at once and returns a wait of equal length. Both use real time, so the
    /// routine goes on when the pose is done.
    /// </summary>
    Wait During(float seconds, Action<float> pose)
    {
        this.Tween(seconds, pose, real: true);
        return Wait.RealSeconds(seconds);
    }
}

/// <summary>The cup of one day: empty until the day comes, then full and steaming, at last drunk and ticked.</summary>
public sealed class TeaCup : Component
{
    public required Image China, Tea, Tick;
    public required Image[] Steam;
    public int Day;

    /// <summary>
    /// Kept through Show, so a refresh in the middle of a pour does not empty the cup.
    /// </summary>
    float filled;

    /// <summary>Its day has come, and it is still empty.</summary>
    public bool Waits => State == CheckinStateEnum.Ready && filled < 1;

    CheckinStateEnum State => CheckinModule.Instance.GetState(Day);

    public static TeaCup Of(int day, Area at)
    {
        var cup = new TeaCup
        {
            Day = day,
            China = Skin.Picture(TeaTable.CupOf(day), At.Fill()),
            Tea = Skin.Picture(Art.Picture("Images/market/tea"), At.Fill()),
            Tick = Skin.Icon("check", At.Spot(Anchor.Bottom, 56, 56, x: -4, y: -14)),
            Steam = [Wisp(), Wisp()],
        };
        return cup.On([at, cup.China, cup.Tea, cup.Tick, .. cup.Steam]);

        static Image Wisp() => Skin.Picture(Art.Picture("Images/market/steam"), At.Spot(Anchor.Top, 38, 76));
    }

    protected override void EachFrame()
    {
        for (int i = 0; i < Steam.Length; i++)
        {
            // The two wisps are half a cycle apart: at 1 second the first has risen 0.6 and the
            // second 0.1.
            float risen = (float)((Clock.Real * 0.6 + i * 0.5) % 1);
            Steam[i].Node.Area!.Anchored = new(26 * i - 16, 56 * risen);
            Steam[i].Color = Color.White.Fade(Tea.Node.Active ? filled * Eases.Hump(risen) : 0);
        }
    }

    public void Show()
    {
        Tea.Node.Active = State == CheckinStateEnum.Ready;
        Tick.Node.Active = State == CheckinStateEnum.Got;
        // Applies the kept share to the colour, which hides the tea of a cup that is ready but not
        // yet poured.
        Fill(filled);
    }

    public void Fill(float share) => Tea.Color = Color.White.Fade(filled = share);
}
