namespace ZovGame;

/// <summary>Something that happens on the boards.</summary>
public delegate void Deed(PlayDirector boards);

/// <summary>A wordless play: its backcloth, who takes the bow, and what happens at which second.</summary>
public sealed record Play(string Name, string Scene, Role[] Cast, (float At, Deed Deed)[] Cues);

public enum RoleKind { Figure, Machine, Prop, Hung, Scenery }

/// <summary>
/// Somebody or something on a stick, and the words that a script has for it. Places are world units from the middle of the playboard;
/// the opening shows 0.62 to each side and 1.05 up. A figure has its place at its feet, a prop in its middle.
/// </summary>
public sealed class Role(RoleKind kind, string look, float size = 1)
{
    /// <summary>Out of sight behind a pillar, and below the playboard.</summary>
    public const float Wings = 1.15f, Pit = -0.9f;

    public RoleKind Kind => kind;
    public string Look => look;
    public float Size => size;
    public bool HasFeet => kind is RoleKind.Figure or RoleKind.Machine;

    public static Role Hero(string name) => new(RoleKind.Figure, "big/" + name);
    public static Role Monster(string name, float size = 1) => new(RoleKind.Figure, name, size);
    public static Role Prop(string name, float size) => new(RoleKind.Prop, name, size);
    /// <summary>A prop on a thread from above.</summary>
    public static Role Hung(string name, float size) => new(RoleKind.Hung, name, size);

    public Deed Stands(float x, float y = 0) => boards => boards[this].Put(new(x, y));
    /// <param name="side">-1 from the left, 1 from the right.</param>
    public Deed Enters(int side, float x, float seconds = 1) => Stands(side * Wings) + Walks(x, seconds);
    public Deed Walks(float x, float seconds = 0.8f) => boards => boards[this].Walk(x, seconds);
    public Deed Rises(float x, float y = 0, float seconds = 0.4f) =>
        Stands(x, Pit) + (boards => boards[this].Move(new(x, y), seconds, Eases.OutBack));
    public Deed Sinks(float seconds = 0.3f) => boards => boards[this].Sink(seconds);
    public Deed Flies(float x, float y, float seconds, float arc = 0, float spin = 0) => boards =>
        boards[this].Move(new(x, y), seconds, Eases.Line, arc, spin);
    public Deed Drops(float x, float y, float seconds = 0.3f) => boards => boards[this].Move(new(x, y), seconds, Eases.InQuad);
    public Deed Faces(int side) => boards => boards[this].Face(side);
    public Deed Does(string motion) => boards => boards[this].Act(motion);
    public Deed Freezes(string motion, float share) => boards => boards[this].Body.Get<Reel>()!.Stop(motion, share);
    /// <summary>Everybody blinks at this moment of standing about.</summary>
    public Deed Dozes() => Freezes("idle", 0.88f) + Wears("asleep", 0.5f);
    public Deed Leans(float degrees, float seconds = 0.25f) => boards => boards[this].Lean(degrees, seconds);
    public Deed Shakes(float seconds) => boards => boards[this].Shake(seconds);
    public Deed Grows(float times, float seconds = 0.4f) => boards => boards[this].Grow(times, seconds);
    /// <param name="sign">"what", "oh", "love", "well", "one", "two" or "three".</param>
    public Deed Says(string sign, float seconds = 1.1f) => boards => boards[this].Say(sign, seconds);
    /// <summary>A film that goes on where the role is, until it wears another or none.</summary>
    public Deed Wears(string? film, float up = 0.2f, float scale = 1.3f) => boards => boards[this].Wear(film, up, scale);
}
