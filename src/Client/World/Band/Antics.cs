namespace ZovGame;

/// <summary>
/// Carries a figure to wherever its holder is put:
/// dangling from the player's hand, else in a hop, and it lands with a squash. Only for the eye.
/// </summary>
public sealed class Antics : Component
{
    const float CarryHeight = 0.13f, Scruff = 0.46f, HopHeight = 0.24f, HopSeconds = 0.28f, DropSeconds = 0.13f, RingSeconds = 0.12f;
    /// <summary>The share of its way to the hand that a carried figure makes in a frame.</summary>
    const float Eagerness = 0.42f;

    public int Slot;
    /// <summary>The ring of stars on the floor, which shows where the others stand while a hero is carried.</summary>
    public Node? Ring;

    Node body = null!;
    FigureView view = null!;
    Animator animator = null!;
    Vector3 ground;
    float lift;
    Spring swing = new(90, 7), stretch = new(320, 15);
    Flight? flight;

    public bool Carried { get; private set; }
    /// <summary>The mouse rests on it, and it stands a little taller.</summary>
    public bool Noticed { get; set; }

    Vector3 Home => Node.Parent!.WorldPosition;

    protected override void WhenCreated()
    {
        view = Node.GetBelow<FigureView>()!;
        animator = Node.Get<Animator>()!;
        ground = Home;
        body = view.Node;
        Ring?.Scale = Vector3.Zero;
        Breathe();
    }

    protected override void LateInFrame()
    {
        if (Carried) Dangle();
        else Fly();
        swing.Step(Clock.Frame);
        stretch.Step(Clock.Frame);
        Node.WorldPosition = ground;
        // It swings about its scruff, not about its feet.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(swing.Value));
        body.Position = new(Scruff * sin, lift + Scruff * (1 - cos), 0);
        body.Angle = swing.Value;
        body.Scale = new(1 - stretch.Value * 0.8f, 1 + stretch.Value, 1);
        bool ringed = GameController.Instance.Drag.Carrying && !Carried && flight == null;
        Ring?.Scale = new(Math.Clamp(Ring.Scale.X + (ringed ? 1 : -1) * Clock.Frame / RingSeconds, 0, 1));
        view.Order = Carried ? 2 : flight == null ? 0 : 1;
    }

    public void PickUp()
    {
        Carried = true;
        flight = null;
        stretch.Speed = 3;
        animator.Play("run");
        animator.Speed = 0.8f;
        AudioModule.Instance.Sound_Custom("ui_press");
    }

    public void LetGo()
    {
        Carried = false;
        Leap();
        Breathe();
    }

    /// <summary>Comes to its place in a hop from somewhere else.</summary>
    public void HopFrom(Vector3 start) => ground = start;

    /// <summary>Goes on from where the figure that it replaces was seen last.</summary>
    public void TakeOver(Antics old)
    {
        ground = old.ground;
        lift = old.lift;
        swing = old.swing;
        stretch = old.stretch;
        Ring?.Scale = old.Ring?.Scale ?? Vector3.Zero;
        if (lift > 0) Leap();
    }

    /// <summary>
    /// Each slot has its own pace, read off the clock, so that nobody is in step and a figure that is built anew does not start.
    /// </summary>
    void Breathe()
    {
        animator.Speed = 0.91f + Slot * 0.06f;
        if (animator.Motions?.Find("idle") is { } idle)
            animator.Play("idle", (float)((Clock.Game * animator.Speed / idle.Length + Slot * 0.37) % 1));
    }

    void Dangle()
    {
        var step = (Home - ground) * Eagerness;
        ground += step;
        lift = float.Lerp(lift, CarryHeight, Eagerness);
        swing.Rest = Math.Clamp(-step.X * 900, -38, 38);
        stretch.Rest = 0.06f;
    }

    void Fly()
    {
        swing.Rest = 0;
        stretch.Rest = Noticed ? 0.05f : 0;
        if (Vector3.DistanceSquared(flight?.To ?? ground, Home) > 1e-6f) Leap();
        if (flight is not { } way) return;
        float share = Math.Min((way.Passed += Clock.Frame) / way.Seconds, 1);
        ground = Vector3.Lerp(way.From, way.To, share);
        lift = way.Lift * (1 - share * share) + way.Arc * Eases.Hump(share);
        if (share == 1) Land();
    }

    void Leap()
    {
        float far = Math.Min(Vector3.Distance(ground, Home) / 0.7f, 1);
        flight = new(ground, Home, lift, HopHeight * far, float.Lerp(DropSeconds, HopSeconds, far));
        stretch.Speed += 2.5f * far;
    }

    void Land()
    {
        flight = null;
        stretch.Value = -0.14f;
        stretch.Speed = -3.5f;
        AudioModule.Instance.Sound_Custom("ui_release");
    }

    sealed record Flight(Vector3 From, Vector3 To, float Lift, float Arc, float Seconds)
    {
        public float Passed;
    }

    struct Spring(float stiffness, float damping)
    {
        public float Value, Speed, Rest;

        public void Step(float seconds)
        {
            Speed += ((Rest - Value) * stiffness - Speed * damping) * seconds;
            Value += Speed * seconds;
        }
    }
}
