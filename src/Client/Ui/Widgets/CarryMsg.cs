namespace ZovGame;

/// <summary>Gives a widget the number that it stands for.</summary>
public sealed class CarryMsg : Component
{
    public int index;
}
