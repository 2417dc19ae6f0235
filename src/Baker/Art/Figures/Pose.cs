namespace Baker.Art.Figures;

public record struct Move(float Angle = 0, float X = 0, float Y = 0, float ScaleX = 1, float ScaleY = 1)
{
    public Move() : this(0) { }
}

/// What the hand does with the thing in it: bows are drawn and loosed, cards leave the hand.
[Flags] public enum Grip { Rest = 1, Drawn = 2, Loose = 4, Any = 7 }

/// What each joint does at one moment, added to its rest position.
public sealed class Pose
{
    public static readonly Pose Rest = new();
    readonly Move[] _moves = Enumerable.Repeat(new Move(), Enum.GetValues<Joint>().Length).ToArray();
    public Mood Mood { get; set; }
    public Grip Grip { get; set; } = Grip.Rest;
    /// Puts the weapon and its arm behind the head, for the wind-up of a swing.
    public bool ReachBack { get; set; }
    public Move this[Joint j] { get => _moves[(int)j]; set => _moves[(int)j] = value; }

    /// Adds another pose with a weight from 0 to 1.
    public Pose With(Pose other, float weight)
    {
        for (int i = 0; i < _moves.Length; i++)
        {
            Move a = _moves[i], b = other._moves[i];
            _moves[i] = new(a.Angle + b.Angle * weight, a.X + b.X * weight, a.Y + b.Y * weight, a.ScaleX * (1 + (b.ScaleX - 1) * weight), a.ScaleY * (1 + (b.ScaleY - 1) * weight));
        }
        return this;
    }
}
