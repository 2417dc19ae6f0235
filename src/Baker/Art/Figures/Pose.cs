namespace Baker.Art.Figures;

/// <summary>How far one joint is turned, shifted and stretched from its rest.</summary>
public record struct Move(float Angle = 0, float X = 0, float Y = 0, float ScaleX = 1, float ScaleY = 1)
{
    public Move() : this(0) { }
}

/// <summary>What the hand does with the thing in it: bows are drawn and loosed, cards leave the hand.</summary>
[Flags] public enum Grip { Rest = 1, Drawn = 2, Loose = 4, Any = 7 }

/// <summary>What each joint does at one moment, added to its rest position.</summary>
public sealed class Pose
{
    public static readonly Pose Rest = new();
    readonly Move[] moves = Enumerable.Repeat(new Move(), Enum.GetValues<Joint>().Length).ToArray();
    public Mood Mood { get; set; }
    public Grip Grip { get; set; } = Grip.Rest;
    /// <summary>Puts the weapon and its arm behind the head, for the wind-up of a swing.</summary>
    public bool ReachBack { get; set; }
    public Move this[Joint j] { get => moves[(int)j]; set => moves[(int)j] = value; }

    /// <summary>Adds another pose with a weight from 0 to 1.</summary>
    public Pose With(Pose other, float weight)
    {
        for (int i = 0; i < moves.Length; i++)
        {
            Move a = moves[i], b = other.moves[i];
            moves[i] = new(a.Angle + b.Angle * weight, a.X + b.X * weight, a.Y + b.Y * weight, a.ScaleX * (1 + (b.ScaleX - 1) * weight),
                a.ScaleY * (1 + (b.ScaleY - 1) * weight));
        }
        return this;
    }
}
