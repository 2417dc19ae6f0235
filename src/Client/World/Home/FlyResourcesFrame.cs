namespace ZovGame;

/// <summary>Flies collected gold to the top bar: the coins scatter, curve round and gather speed. It catches no tap.</summary>
[Template("Prefabs/ui/FlyResourcesFrame")]
public sealed class FlyResourcesFrame : ZovFrame
{
    const float percent = 0.95f, max_delta_angle = 20, finalspeed = 1000, speeddelta = 20;
    /// <summary>With this many coins in the air a tap adds only a few, or quick taps would bury the machine.</summary>
    const int Crowd = 24, Few = 3;

    public required Particles ps;
    /// <summary>For the sums that the coins announce: in the world they would lie beneath them.</summary>
    public required Showcase Front;

    Area? targgettransform;
    bool reached;

    protected override Node Tree()
    {
        var sparks = new Particles
        {
            Life = (0.25f, 0.45f),
            Speed = (160, 420),
            Drag = 4,
            Size = (34, 60),
            Spin = (-200, 200),
            Growth = Eases.Hump,
            Colors = [Hues.PaleGold],
        };
        var stand = new Node("Stand");
        return new(nameof(FlyResourcesFrame), this, At.Fill(),
            ps = new Particles
            {
                Most = 360,
                Life = 5,
                Speed = (500, 2100),
                Heading = (150, 390),
                Drag = 0.7f,
                Size = (46, 62),
                Spin = (-420, 420),
                Heir = sparks,
            }
                .On(At.Fill(), new ParticleImage { Sprite = Art.Prop("coin") }),
            new Node("Sparks", At.Fill(), sparks, new ParticleImage { Sprite = Art.Prop("spark") }),
            Front = new Showcase { Stand = stand }.On(At.Fill(), stand));
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.FLY_RESOURCES, FlyHandler);

    protected override void LateInFrame()
    {
        if (ps.Count == 0) return;
        if (targgettransform.Exists()) Steer(targgettransform);
        else ps.Clear();
    }

    public override void Init(object[] objects) => ps.Stop();

    /// <param name="inWorld">The starting points lie in the world rather than on the screen.</param>
    public static void Fly(int resource, Vector2[] starts, bool inWorld) =>
        NoticeTool.Broadcast(NoticeEnum.FLY_RESOURCES, resource, starts, inWorld ? 0 : 1);

    /// <summary>Lays the stand of <see cref="Front"/> over a place of the world, at the world's scale.</summary>
    public void StandOver(Vector3 place)
    {
        if (Stage.Camera is not { } camera) return;
        var foot = Front.Node.ToLocal(camera.Screen(place));
        Front.Stand.Position = new(foot, 0);
        Front.Stand.Scale = new(Front.Node.ToLocal(camera.Screen(place + Vector3.UnitY)).Y - foot.Y);
    }

    public void FlyHandler(object[] objects)
    {
        var starts = (Vector2[])objects[1];
        bool inWorld = (int)objects[2] == 0;
        reached = false;
        targgettransform = ZovFrameManager.Instance?.TopBar?.GetRect(MainTopBar.GoldID);
        if (targgettransform == null) return;
        // A bar that was opened anew lies above this window.
        Node.MoveToEnd();
        var coins = ps.Emit(ps.Count < Crowd ? starts.Length : Math.Min(starts.Length, Few));
        for (int i = 0; i < coins.Length; i++)
            coins[i].Position = ps.Node.ToLocal(inWorld ? ObjTools.Worldpos2UIpos(new(starts[i], 0)) : starts[i]);
    }

    void Steer(Area target)
    {
        var goal = ps.Node.ToLocal(target.Middle);
        bool landed = false;
        foreach (ref var coin in ps.Alive)
        {
            if (coin.Left <= 0) continue;
            var way = goal - coin.Position;
            if (way.Length() < target.SizeDelta.X / 2)
            {
                coin.Left = 0;
                landed = true;
            }
            else coin.Velocity = Turned(coin.Velocity, way);
        }
        if (!landed) return;
        target.Node.GetAbove<GoldPurse>()!.Catch();
        if (reached) return;
        reached = true;
        NoticeTool.Broadcast(NoticeEnum.GOLD, ps.Count);
    }

    static Vector2 Turned(Vector2 velocity, Vector2 way)
    {
        float speed = velocity.Length();
        float heading = AngleTools.CalculateNewAngle(AngleTools.GetAngle(velocity), AngleTools.GetAngle(way), max_delta_angle * percent);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(heading));
        return new Vector2(cos, sin) * (speed < finalspeed ? speed + speeddelta : speed);
    }
}
