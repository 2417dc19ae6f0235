/*
 * The cues set or tween fields, and LateInFrame puts these together into the place, angle and
 * scale of the nodes. The root holds Stick and Tilt, Tilt holds Turn, and Turn holds Body. One
 * tween at a time, kept in way, drives place, hop and spun; lean and size glide beside it. Bubble
 * and film hang on the root, so they travel with the puppet but neither tip nor turn.
 */
namespace ZovGame;

/// <summary>A role on the boards, held by an unseen hand that is never quite still.</summary>
public sealed class Puppet : Component
{
    const int PropsInFront = 100;

    public required Node Stick, Tilt, Turn, Body;

    Role role = null!;
    Vector2 place = new(Role.Wings * 2, 0);
    float tall, age, lean, spun, shaking, size = 1, facing = 1, turned = 1, hop;
    Node? film, bubble;
    Routine? way;

    float Height => tall * role.Size * size;

    /// <param name="rank">Who came later is in front.</param>
    public static Puppet Of(Role role, int rank)
    {
        var body = role.Kind switch
        {
            RoleKind.Figure => Cast.Make(role.Look),
            RoleKind.Machine => Machine(),
            _ => PlayDirector.Picture(role.Look, role.Kind == RoleKind.Scenery ? Layers.Front : Layers.Creature),
        };
        body.Find("shadow")?.Active = false;
        body.GetBelow<FigureView>()?.Order = rank;
        body.Get<SpriteView>()?.Order = PropsInFront + rank;
        if (role.Kind == RoleKind.Figure) body.Add<Reel>();
        var turn = new Node("turn", body);
        var stick = PlayDirector.Picture("stick", Layers.Ground);
        stick.Active = role.Kind != RoleKind.Scenery;
        if (role.Kind == RoleKind.Hung) stick.Scale = new(0.25f, -1, 1);
        // Before any scaling, which Height adds. A figure needs a "toppoint" to be measured by.
        float tall = role.Kind switch { RoleKind.Figure => body.Find("toppoint")!.Position.Y, RoleKind.Machine => 1.1f, _ => 0.5f };
        var tilt = new Node("tilt", turn);
        return new Puppet
        {
            Stick = stick,
            Tilt = tilt,
            Turn = turn,
            Body = body,
            role = role,
            tall = tall,
            age = rank * 0.7f
        }.On(stick, tilt);
    }

    protected override void LateInFrame()
    {
        age += Clock.Frame;
        shaking -= Clock.Frame;
        // A turn goes through zero width, like a flat picture on a stick: from 1 to -1 in ten
        // frames.
        turned += Math.Clamp(facing - turned, -0.22f, 0.22f);
        var sway = role.Kind == RoleKind.Scenery ? new Vector2(0.07f, 0.012f) : new(0, 0.005f);
        Node.Position = new(place + sway * MathF.Sin(age * 2.6f) + new Vector2(shaking > 0 ? 0.012f * MathF.Sin(age * 70) : 0, hop), 0);
        // Those who have feet are held, and tipped, at half their height.
        Stick.Position = Tilt.Position = new(0, role.HasFeet ? Height / 2 : 0, 0);
        Tilt.Angle = lean + spun;
        // Takes back what Tilt was raised by, so that only the point of tipping moves up and an
        // upright figure keeps its feet at its place.
        Turn.Position = -Tilt.Position;
        Turn.Scale = new(turned * size * role.Size, size * role.Size, 1);
    }

    public void Put(Vector2 at)
    {
        // The old tween would go on writing place. Stopped halfway it leaves a hop and a spin
        // behind, so both are cleared; lean and size stay.
        way?.Stop();
        place = at;
        hop = 0;
        spun = 0;
    }

    public void Move(Vector2 to, float seconds, Ease ease, float arc = 0, float spin = 0, int hops = 1, Action? then = null)
    {
        var from = place;
        Put(from);
        way = this.Tween(seconds, share =>
        {
            place = Vector2.Lerp(from, to, ease(share));
            // Each hop runs through 0 to 1 by itself: with 4 hops, a share of 0.375 gives 0.5, the
            // middle of the second.
            hop = arc * Eases.Hump(share * hops % 1);
            spun = spin * share;
        }, then: then, real: true);
    }

    public void Walk(float x, float seconds)
    {
        Face(Math.Sign(x - place.X));
        Body.Get<Reel>()?.Play("run");
        // About four steps a second, rounded up to whole ones so that the walk ends on the ground:
        // 0.8 seconds make 4.
        Move(place with { X = x }, seconds, Eases.Line, arc: 0.035f,
            hops: (int)MathF.Ceiling(seconds * 4), then: () => Body.Get<Reel>()?.Play("idle"));
    }

    /// <summary>
    /// Lower by its whole height, so that the head of a figure ends at Pit too.
    /// </summary>
    public void Sink(float seconds) => Move(place with { Y = Role.Pit - Height }, seconds, Eases.InQuad);

    public void Face(int side) => facing = side;

    public void Act(string motion)
    {
        // A machine has one motion, whatever is asked. Anyone else needs a reel, which only
        // figures get.
        if (Body.Get<MachineBody>() is { } machine) machine.Hop();
        else Body.Get<Reel>()!.Play(motion);
    }

    /// <summary>
    /// Starts from the present value, so a lean may begin wherever the last one ended, also during
    /// a walk.
    /// </summary>
    public void Lean(float degrees, float seconds) => Glide(lean, degrees, seconds, Eases.InOut, value => lean = value);

    public void Grow(float times, float seconds) => Glide(size, times, seconds, Eases.OutBack, value => size = value);

    public void Shake(float seconds) => shaking = seconds;

    public void Say(string sign, float seconds)
    {
        bubble.OrNull()?.Destroy();
        // The timer below keeps this very bubble; by then the field may hold a later one, which
        // must stay.
        var said = bubble = PlayDirector.Picture("say_" + sign, Layers.Top);
        said.Add<Pop>();
        // Held back near the edges, at most 0.44 to the right and 0.8 up on the boards: at a place
        // of 0.4 it is only 0.04 aside.
        said.Position = new(Math.Min(0.13f, 0.44f - place.X), Math.Min(Height, 0.8f - place.Y), 0);
        said.Parent = Node;
        After(seconds, () => said.OrNull()?.Destroy(), real: true);
    }

    public void Wear(string? name, float up, float scale)
    {
        film.OrNull()?.Destroy();
        if (name == null) return;
        film = PlayDirector.Film(name, new(0, up), scale);
        film.Parent = Node;
    }

    static Node Machine()
    {
        var machine = Template.Make<MachineBody>();
        machine.Coins = 0.7f;
        machine.Smile = 1;
        machine.Mercury = 0.9f;
        machine.Real = true;
        return machine.Node;
    }

    void Glide(float from, float to, float seconds, Ease ease, Action<float> set) =>
        this.Tween(seconds, share => set(float.Lerp(from, to, share)), ease, real: true);
}
