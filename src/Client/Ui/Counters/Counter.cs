namespace ZovGame;

/// <summary>
/// Makes the text on its node count towards a value: a looping clip takes one step in each round until the value is reached.
/// </summary>
public abstract class Counter : Component
{
    static readonly Clip Counting = new("counting", 0.05f, static (_, _) => { }, loop: true)
    {
        Events = { new(0, nameof(UpdateText)), new(0, nameof(CheckStop)) },
    };

    ClipPlayer anim = null!;
    bool ischanging;

    protected Text text { get; private set; } = null!;
    protected abstract bool Arrived { get; }

    protected override void WhenCreated()
    {
        text = Node.Get<Text>()!;
        anim = Node.Get<ClipPlayer>() ?? Node.Add(new ClipPlayer { Clips = [Counting], Real = true });
    }

    // Hiding stops the clip. A counter that took itself for running would never start again.
    protected override void WhenEnabled()
    {
        if (ischanging) StartChange();
    }

    public bool IsChanging() => ischanging;

    public void StartChange()
    {
        anim.Play();
        ischanging = true;
    }

    public abstract void UpdateText();

    public void CheckStop()
    {
        if (Arrived) StopChange();
    }

    public void StopChange()
    {
        ischanging = false;
        anim.Stop();
    }
}
