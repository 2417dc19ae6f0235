namespace ZovGame;

/// <summary>A number that jumps out of a figure: small and quick for a blow, large and golden for a critical one.</summary>
public sealed class FlyText : Component
{
    const float CriticalSize = 1.12f, SignSize = 0.19f, DigitWidth = 0.102f;
    /// <summary>Longer numbers shrink, so that they don't cover the field.</summary>
    const int RoomyDigits = 4;
    /// <summary>The height that a number keeps for itself, and how much of an overlap it climbs out of in a frame.</summary>
    const float LineHeight = 0.185f, Dodge = 0.7f;

    static readonly Color Gold = Color.Hex(0xFFE45C);
    static readonly MotionSet Motions = new("fly_normal",
        Flight("fly_normal", 0.65f, static (text, share) => text.Hop(share)),
        Flight("fly_critical", 0.95f, static (text, share) => text.Slam(share)));

    public required NumberView Digits;
    public required SpriteView Sign;

    List<FlyText> flying = [];
    Color plain, onHero;
    string lead = "";
    float size, shownSize, side, lift;
    Vector2 middle, half;

    float SignRoom => Sign.Node.Active ? SignSize : 0;

    /// <summary>The number, with the tag of the critical sign before it or not.</summary>
    public string Text { get; private set; } = "";

    protected override void WhenEnabled() => (flying = FightLooks.Instance.Flying).Add(this);

    protected override void WhenDisabled() => flying.Remove(this);

    public void Show(string text, bool overHero)
    {
        Text = text;
        lift = 0;
        half = default;
        bool marked = text.StartsWith(ConfigInGame.FLYTEXT_CRI, StringComparison.Ordinal);
        bool golden = marked && lead == "" && !overHero;
        Digits.Value = lead + (marked ? text[ConfigInGame.FLYTEXT_CRI.Length..] : text);
        Digits.Glyphs = golden ? FightLooks.Instance.Golden : FightLooks.Instance.Plain;
        Digits.Color = golden ? Gold : overHero ? onHero : plain;
        Digits.Order = marked ? 2 : 0;
        Sign.Node.Active = marked;
        Sign.Node.Position = new(-(Digits.Value.Length * DigitWidth + SignSize * 0.7f) / 2, 0.08f, 0);

        shownSize = (golden ? CriticalSize : size) * MathF.Sqrt(Math.Min(1, (float)RoomyDigits / Digits.Value.Length));
        // Numbers fan out, those of the heroes to the left and those of their enemies to the right.
        side = FightLooks.Instance.NextLane() * (overHero ? -1 : 1);
    }

    internal static Node Make(string name, Color color, Color onHero, float size, string lead = "")
    {
        var sign = new SpriteView { Sprite = Stage.Current.Icons("flytext_cri"), Size = new(SignSize), Layer = Layers.Top, Order = 1 }.On();
        var digits = new NumberView { Glyphs = FightLooks.Instance.Plain, Layer = Layers.Top }.On(sign);
        var animator = new Animator { Motions = Motions };
        var text = new FlyText { Digits = digits, Sign = sign, plain = color, onHero = onHero, size = size, lead = lead };
        return new(name, text, new Node("fly", animator, new DestoryParent { FlyAnim = animator }, digits));
    }

    static Clip Flight(string name, float seconds, Action<FlyText, float> pose) =>
        new(name, seconds, (node, share) => pose(node.Parent!.Get<FlyText>()!, share))
        { Events = { new(seconds, nameof(DestoryParent.DestoryParentFunction)) } };

    void Hop(float share)
    {
        float risen = Eases.OutCubic(share);
        var at = new Vector2(side * (0.09f + 0.14f * risen), 0.13f + (0.34f - 0.12f * Math.Abs(side)) * risen);
        Pose(at, swell: Eases.OutBack(share.Between(-0.1f, 0.2f)), angle: 0, share);
    }

    void Slam(float share)
    {
        float landed = Eases.OutCubic(share.Between(0, 0.16f));
        var at = new Vector2(side * 0.16f, 0.3f + 0.08f * landed + 0.14f * share * share);
        Pose(at, swell: float.Lerp(1.9f, 1, landed), angle: 8 + 12 * (1 - landed), share);
    }

    void Pose(Vector2 at, float swell, float angle, float share)
    {
        float left = 1 - share.Between(0.82f, 1);
        at.X = InSight(at.X);
        if (share > 0) MakeWay(at);
        Digits.Node.Position = new(at.X, at.Y + lift, 0);
        Digits.Node.Scale = new(shownSize * swell * (0.3f + 0.7f * left));
        Digits.Node.Angle = angle;
        Digits.Color = Digits.Color.WithAlpha(Eases.OutCubic(left));
        Sign.Color = Color.White.WithAlpha(Digits.Color.Alpha);
    }

    /// <summary>Beside the edge of the field a number flies no further than it can be read.</summary>
    float InSight(float x)
    {
        float origin = Node.World.Translation.X, half = (Digits.Value.Length * DigitWidth + SignRoom) * shownSize / 2;
        return Stage.Camera!.InView(origin + x, left: half + SignRoom * shownSize / 2, right: half) - origin;
    }

    /// <summary>Of two numbers that touch, the upper one climbs: a flurry of blows becomes a column that can be read.</summary>
    void MakeWay(Vector2 at)
    {
        half = new Vector2(Digits.Value.Length * DigitWidth + SignRoom, LineHeight) * shownSize / 2;
        middle = Node.World.Translation + at + new Vector2(-SignRoom * shownSize / 2, lift + half.Y);
        float overlap = 0;
        foreach (var other in flying)
        {
            Vector2 apart = middle - other.middle, reach = half + other.half;
            if (other != this && other.half != default && apart.Y >= 0 && Math.Abs(apart.X) < reach.X)
                overlap = Math.Max(overlap, reach.Y - apart.Y);
        }
        lift += overlap * Dodge;
        middle.Y += overlap * Dodge;
    }
}

/// <summary>Takes a flying number back to the pool when its motion is over.</summary>
public sealed class DestoryParent : Component
{
    const float OutOfSight = 10000;

    public required Animator FlyAnim;

    string _templatePath = "";

    public void Init(string path)
    {
        _templatePath = path;
        Node.Position = Vector3.Zero;
        FlyAnim.Enabled = true;
    }

    public void DestoryParentFunction()
    {
        FlyAnim.Enabled = false;
        Node.Position = new(OutOfSight, 0, 0);
        ObjTools.RecycleFightGoToPool(_templatePath, Node.Parent!);
    }
}
