namespace ZovGame;

/// <summary>
/// Figures are drawn much wider than the circles with which they fight, so a melee would be one heap. This draws them a step apart.
/// Only pictures move: circles and launchers stay where the rules have them.
/// </summary>
public sealed class Elbowroom : Module<Elbowroom>
{
    /// <summary>The share of an overlap that is given way in a frame, and of the step aside that is taken back.</summary>
    const float Yielding = 0.12f, Returning = 0.02f;
    /// <summary>The small ones need as much room as if they were this tall, or a hero would hide them.</summary>
    const float LeastHeight = 0.5f;
    /// <summary>Further than this, bullets would be seen to miss what they hit.</summary>
    static readonly Vector2 FurthestStep = new(0.24f, 0.17f);

    readonly List<Fighter> fighters = [];

    protected override void LateInFrame()
    {
        if (Clock.Delta == 0) return;
        fighters.RemoveAll(static fighter => fighter.Data.creature == null || fighter.Data.runtimeState == RuntimeState.Dead);
        foreach (var fighter in fighters) fighter.Look();
        for (int i = 0; i < fighters.Count; i++)
            for (int j = i + 1; j < fighters.Count; j++) Part(fighters[i], fighters[j]);
        foreach (var fighter in fighters) fighter.Step();
    }

    /// <param name="picture">The node below the figure on which all hangs that is drawn.</param>
    public void Add(CreatureRuntimeData data, Node picture, float height) => fighters.Add(new(data, picture, height));

    static void Part(Fighter a, Fighter b)
    {
        var room = a.Half + b.Half;
        var gap = (b.At + b.Aside - a.At - a.Aside) / room;
        if (gap.LengthSquared() >= 1) return;

        // Sideways they part as they really stand, or they would be drawn with their backs to each other.
        float side = b.At.X > a.At.X ? 1 : -1;
        float sideways = a.Data.IsHero == b.Data.IsHero ? 0.15f : 1;
        var push = Vector2.Normalize(new(side * (Math.Abs(gap.X) + sideways), gap.Y)) * room * (1 - gap.Length()) * Yielding;
        a.Push -= push;
        b.Push += push;
    }

    sealed class Fighter(CreatureRuntimeData data, Node picture, float height)
    {
        /// <summary>Half the floor that it wants for itself.</summary>
        public readonly Vector2 Half = Math.Max(height, LeastHeight) * new Vector2(0.54f);
        public Vector2 At, Aside, Push;

        public CreatureRuntimeData Data => data;

        public void Look()
        {
            At = data.Pos;
            Push = -Aside * Returning;
        }

        public void Step()
        {
            if (Push.LengthSquared() < 1e-9f || !data.Row.IsDynamic) return;
            Aside = Vector2.Clamp(Aside + Push, -FurthestStep, FurthestStep);
            picture.Position = new(Aside, 0);
        }
    }
}
