namespace ZovGame;

/// <summary>
/// A reward that a challenge's enemy has lost. It is the player's anyway; a tap only sends it to its counter sooner.
/// </summary>
public sealed class BossRewardItem : Component
{
    const float Power = 1.5f, Gravity = -3, Flight = 0.65f, LastFlight = 1, ShrinksAfter = 0.1f;
    /// <summary>Then it goes by itself, or the counters would show nothing to a player who only watches.</summary>
    const float LiesFor = 3;
    /// <summary>From this height on it is behind the board at the top.</summary>
    const float OutOfSight = -0.2f;

    public required Button button;
    public required Image iconSprite;

    Node UIPos = null!;
    Vector3 MoveSpeed;
    float dTime, floor, lain;
    bool isClick;

    public int ID { get; private set; }
    public int Value { get; private set; }

    /// <summary>Asked for anew in each frame of a flight, because the camera moves.</summary>
    Vector3 worldPos => UIPos.Exists() ? Stage.Camera!.World(UIPos.Area!.Middle) : Node.WorldPosition;

    protected override Node Tree() => new(nameof(BossRewardItem), this,
        new Node("Board", At.Centre(0, 0), new WorldCanvas { Layer = Layers.Top },
            button = Skin.Catcher(At.Centre(130, 130, y: 40),
                Skin.Glow(At.Centre(190, 190), Hues.PaleGold),
                iconSprite = Skin.Picture(null, At.Centre(92, 92))))
        { Scale = new(1 / 350f, 1 / 350f, 1) });

    protected override void WhenEnabled() => this.Listen(NoticeEnum.BOSS_FINISH_COLLECT, () =>
    {
        if (isClick) return;
        Enabled = button.Enabled = false;
        Fly(size: 0.5f, LastFlight, Node.Destroy);
    });

    protected override void EachStep()
    {
        const float Step = 0.02f;
        if (isClick) return;
        if (Node.Position.Y <= floor)
        {
            lain += Step;
            if (lain >= LiesFor) Collect();
            return;
        }
        dTime += Step;
        Node.Position += (MoveSpeed + new Vector3(0, Gravity * dTime, 0)) * Step;
    }

    protected override void LateInFrame()
    {
        if (isClick && Node.Position.Y >= OutOfSight) Node.Scale = Vector3.Zero;
    }

    /// <summary>It lies among the figures and not on one, which may be about to vanish.</summary>
    /// <param name="enemy">Whose place it falls from.</param>
    /// <param name="target">The widget that it flies to.</param>
    public void Init(Node enemy, Node target, int id, int amount)
    {
        Node.Position = enemy.Position;
        Node.Parent = enemy.Parent;
        UIPos = target;
        ID = id;
        Value = amount;
        iconSprite.Sprite = CacheModule.Instance.LoadResources<Sprite>(ItemTools.KindOf(id)!.IconArray[0]);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Stage.Random.Next(80, 180)));
        MoveSpeed = new Vector3(cos, sin, 0) * Power;
        // Further down it would lie behind the heroes' cards.
        floor = Math.Max(Node.Position.Y - Stage.Random.Next(1, 10) / 10f, Maps.FieldFrom.Y);
        button.Clicked += Collect;
    }

    void Collect()
    {
        isClick = true;
        button.Enabled = false;
        AudioModule.Instance.Sound_Custom("gem");
        Fly(size: 0.35f, Flight, () =>
        {
            Enabled = false;
            ChallengeBoard.Credit(ID, Value);
            Node.Destroy();
        });
    }

    void Fly(float size, float seconds, Action arrived)
    {
        var from = Node.WorldPosition;
        this.Tween(Flight, share => Node.Scale = new(float.Lerp(1, size, share)), Eases.OutSine, delay: ShrinksAfter);
        this.Tween(seconds, share => Node.WorldPosition = Vector3.Lerp(from, worldPos, share), Eases.OutSine, arrived);
    }
}

/// <summary>The window of a reward box, which has nothing to show.</summary>
public sealed class BossRewardItemUI : ZovFrame;
