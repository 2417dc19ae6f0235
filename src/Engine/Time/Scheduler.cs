namespace Engine;

/// <summary>Who is called at which moment of a frame, in the order in which they became live.</summary>
sealed class Scheduler(Stage stage)
{
    readonly List<Component> starting = [];
    readonly Turn steps = new(Moment.Step, static part => part.EachStep());
    readonly Turn frames = new(Moment.Frame, static part => part.EachFrame());
    readonly Turn motions = new(Moment.Motion, static part => part.Animate());
    readonly Turn late = new(Moment.Late, static part => part.LateInFrame());
    readonly Turn layouts = new(Moment.Layout, static part => part.Arrange());

    public void Add(Component part)
    {
        if (part.AwaitsStart) starting.Add(part);
        steps.Add(part);
        frames.Add(part);
        motions.Add(part);
        late.Add(part);
        layouts.Add(part);
    }

    public void Frame()
    {
        for (int i = 0; i < starting.Count; i++)
            if (starting[i] is { Live: true, AwaitsStart: true } part)
            {
                part.AwaitsStart = false;
                stage.Guard(part, static part => part.WhenStarted());
            }
        starting.Clear();
        frames.Call(stage);
    }

    public void Step() => steps.Call(stage);
    public void Animate() => motions.Call(stage);
    public void Late() => late.Call(stage);
    public void Arrange() => layouts.Call(stage);

    sealed class Turn(Moment moment, Action<Component> call)
    {
        readonly List<Component> parts = [];

        public void Add(Component part)
        {
            // Who was off and on again between two frames still stands in the old place.
            if ((part.Wants & ~part.Listed & moment) == 0) return;
            part.Listed |= moment;
            parts.Add(part);
        }

        /// <summary>Those who join during the call have their first turn in the next frame.</summary>
        public void Call(Stage stage)
        {
            int count = parts.Count, kept = 0;
            for (int i = 0; i < count; i++)
            {
                var part = parts[i];
                if (part is { Live: true, AwaitsStart: false }) stage.Guard(part, call);
                if (part.Live) parts[kept++] = part;
                else part.Listed &= ~moment;
            }
            parts.RemoveRange(kept, count - kept);
        }
    }
}
