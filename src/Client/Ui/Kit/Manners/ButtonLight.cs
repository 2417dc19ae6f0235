namespace ZovFramework;

/// <summary>Sends its first child, a light, across the button that it lies on, again and again while that can be pressed.</summary>
public sealed class ButtonLight : Component
{
    public float LoopTime = 0.7f, BreakTime = 1.8f;
    public bool Play = true;

    Area translight = null!, rect = null!;
    Button? parentBtn;

    float Way => rect.Width + translight.Width * translight.Node.Scale.X;
    float speed => Way / LoopTime;

    protected override void WhenCreated()
    {
        rect = Node.Area!;
        translight = Node.Children[0].Area!;
        parentBtn = Node.GetAbove<Button>();
        rect.Stretch();
        translight.Anchored = Vector2.Zero;
        translight.Node.Scale = new(rect.Height / translight.Height);
    }

    protected override void EachFrame()
    {
        Play = parentBtn?.Interactable ?? Play;
        float x = translight.Anchored.X;
        translight.Anchored = new(Play && x <= Way + speed * BreakTime ? x + speed * Clock.Delta : 0, 0);
    }
}
