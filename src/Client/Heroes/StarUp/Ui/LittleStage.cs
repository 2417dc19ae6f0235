namespace ZovGame;

/// <summary>A place on the boards for one hero, alive, feet on its node.</summary>
public sealed class StageMark : Component
{
    public float Height;

    int shown;

    public Animator? Figure => Node.GetBelow<Animator>();

    public static StageMark Make(Area at, float height) => new StageMark { Height = height }.On(at);

    /// <summary>A newcomer springs up; 0 leaves the place empty.</summary>
    public void Show(int creatureId, bool looksLeft = false)
    {
        Node.Angle = 0;
        Node.Scale = Vector3.One;
        if (shown == creatureId) return;
        shown = creatureId;
        if (Node.Children is [var old]) old.Destroy();
        if (creatureId == 0) return;
        string name = Path.GetFileName(CreatureData.Get(creatureId).PrefabPath);
        var figure = Skin.Figure("big/" + name, At.Spot(Anchor.Bottom, Height, Height, y: Height / 2));
        figure.Node.Scale = new(looksLeft ? -1 : 1, 1, 1);
        new Node("Entrance", At.Centre(0, 0), new Pop(), figure).Parent = Node;
    }
}

/// <summary>Plays whenever its node is switched on: a helper bows, and flies to the middle of the stage as sparks.</summary>
public sealed class HelperBow : Component
{
    public const float Seconds = 1.15f;

    const float BowDegrees = 30, Arc = 170, Chest = 130;

    public required StageMark Helper;
    public required Particles Sparks;
    public required Node Comet;

    /// <param name="helper">Stands left or right of the middle.</param>
    public static HelperBow Make(StageMark helper)
    {
        var bow = new HelperBow
        {
            Helper = helper,
            Sparks = LittleStage.Sparks(speed: 200),
            Comet = new("Comet", At.Centre(0, 0), Skin.Glow(At.Centre(260, 260), Hues.PaleGold), Skin.Icon("star", At.Centre(84, 84))),
        };
        bow.On(At.Spot(Anchor.Bottom, 0, 0, y: LittleStage.Floor), bow.Sparks, bow.Comet).Node.Active = false;
        return bow;
    }

    protected override void WhenEnabled() => this.Tween(Seconds, Pose, then: () => Node.Active = false, real: true);

    void Pose(float share)
    {
        float side = Helper.Node.Area!.Anchored.X;
        float gone = Eases.InQuad(share.Between(0.42f, 0.56f)), flown = Eases.InOut(share.Between(0.52f, 0.92f));
        Helper.Node.Angle = Math.Sign(side) * BowDegrees * Eases.OutQuad(Eases.Hump(share.Between(0, 0.44f)));
        Helper.Node.Scale = new(1 - gone, 1 + 0.3f * gone, 1);

        var at = new Vector2(side * (1 - flown), Chest + Arc * Eases.Hump(flown));
        float size = gone * (1 - share.Between(0.9f, 1));
        Comet.Area!.Anchored = at;
        Comet.Scale = new(size, size, 1);
        Comet.Angle = Math.Sign(side) * 360 * flown;
        if (gone == 0 || flown == 1) return;
        foreach (ref var spark in Sparks.Emit(2)) spark.Position += at;
    }
}

/// <summary>Plays whenever its node is switched on: the helpers' sparks reach the hero, who leaps in a ring of light.</summary>
public sealed class StarBurst : Component
{
    public const float Seconds = Wait + Burst;

    const float Wait = 0.75f, Burst = 0.6f;

    public required StageMark Hero;
    public required Plinth.LightRing Ring;
    public required Particles Sparks;

    public Action? Ended { get; set; }

    public static StarBurst Make(StageMark hero)
    {
        var ring = new Plinth.LightRing().On(At.Centre(1100, 1100));
        var burst = new StarBurst { Hero = hero, Ring = ring, Sparks = LittleStage.Sparks(speed: 1300) };
        burst.On(At.Spot(Anchor.Bottom, 0, 0, y: LittleStage.Floor + 130), burst.Ring, burst.Sparks).Node.Active = false;
        return burst;
    }

    protected override void WhenEnabled() => After(Wait, () =>
    {
        AudioModule.Instance.Sound_Custom("star_burst");
        Hero.Figure?.Play("special");
        Sparks.Emit(40);
        this.Tween(Burst, share => Ring.Share = share, Eases.OutCubic, then: Ended, real: true);
    }, real: true);
}

/// <summary>The measures and props of the stage on which a star is gained.</summary>
public static class LittleStage
{
    public const float Height = 660, Floor = 212, Wing = 290;

    public static Image Cloth(string name) => Skin.Picture(Art.Picture("Growth/" + name), At.Fill());

    /// <summary>A point on the boards.</summary>
    public static Area OnFloor(float x) => At.Spot(Anchor.Bottom, 0, 0, x: x, y: Floor);

    /// <summary>The place of a hero's cell on the apron.</summary>
    public static Area Box(float x) => At.Spot(Anchor.Bottom, 138, 138, x: x, y: 78);

    public static Particles Sparks(float speed) => new Particles
    {
        Life = (0.3f, 0.6f),
        Speed = (speed * 0.4f, speed),
        Drag = 3,
        Size = (28, 64),
        Spin = (-160, 160),
        Colors = [Color.White, Lacquer.Sun.Face, Lacquer.Sun.Face.WithAlpha(0)],
    }.On(At.Centre(0, 0), new ParticleImage { Sprite = Art.Prop("spark") });
}
