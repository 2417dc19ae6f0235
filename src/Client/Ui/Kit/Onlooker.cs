namespace ZovFramework;

/// <summary>Somebody of the band who comes up behind the upper edge of a paper and remarks on it.</summary>
public sealed class Onlooker : Component
{
    const float Height = 400, AboveHip = 18, PaperLine = 5, FadeSeconds = 0.12f;
    const int Hip = 1;

    public required Showcase Figure;
    public required Text Sentence;
    public required Group Bubble;

    /// <summary>The short ones stand on something, so that every face clears the edge.</summary>
    float Waist => AboveHip + (Figure.Node.GetBelow<FigureView>()?.Figure.Joints[Hip].Y ?? 0) * Figure.Stand.Scale.Y;

    /// <summary>Whether a newer paper lies over this one's.</summary>
    bool Covered
    {
        get
        {
            var own = Node.GetAbove<Popup>();
            var windows = ZovFrameManager.Instance?.Listed ?? [];
            bool newer = false;
            for (int i = windows.Count - 1; i >= 0; i--)
            {
                if (windows[i] == own) return newer;
                newer |= windows[i] is Popup;
            }
            return false;
        }
    }

    public static Onlooker Of(string who, string? says)
    {
        var figure = Skin.Figure(who, At.Spot(Anchor.Bottom, 300, Height));
        var sentence = Skin.Words(says ?? "", 34, At.Inset(28, 12, 28, 12));
        var beside = new Area
        {
            AnchorMin = new(0, 1),
            AnchorMax = new(1),
            Pivot = new(0, 0.1f),
            OffsetMin = new(316, 76),
            OffsetMax = new(-20, 200),
        };
        var bubble = Skin.Aside(beside, new Group(), new Pop { Delay = 0.4f }, sentence);
        bubble.Active = says != null;
        return new Onlooker { Figure = figure, Sentence = sentence, Bubble = bubble.Get<Group>()! }.On(At.Fill(),
            new Node("Edge", At.Spot(Anchor.TopLeft, 520, 440, x: 122, y: 220 + PaperLine), new Mask(), figure), bubble);
    }

    protected override void WhenEnabled()
    {
        Rise(0);
        this.Tween(0.35f, Rise, Eases.OutBack, delay: 0.15f, real: true);
    }

    // Two remarks above one another could not be read.
    protected override void EachFrame() => Bubble.Alpha = Math.Clamp(Bubble.Alpha + (Covered ? -1 : 1) * Clock.Frame / FadeSeconds, 0, 1);

    public void Say(string key)
    {
        var bubble = Sentence.Node.GetAbove<Pop>()!;
        Sentence.Value = key;
        bubble.Node.Active = true;
        bubble.Play();
    }

    void Rise(float share) => Figure.Node.Area!.Anchored = new(0, Height / 2 + float.Lerp(-Height - AboveHip, -Waist, share));
}
