namespace ZovFramework;

/// <summary>Opens a window (<see cref="FrameAniType.In"/>) or closes all of its kind, some real seconds after its step has run.</summary>
public sealed record FrameAct(string frametag, FrameEnum frameEnum, FrameAniType animtype, float delay = 0, object?[]? objects = null);

/// <summary>The moment in a clip of the tag's windows that a step waits for.</summary>
public sealed record FrameListen(FrameAniType animtype, AnimStage animstage);

public sealed record FrameAnimStruct(FrameListen? listen, List<FrameAct> list);

/// <summary>Lets windows take turns: steps queued under a tag wait for the clips of the windows that earlier steps opened.</summary>
public sealed class FrameAnimModule : Module<FrameAnimModule>
{
    readonly OrderedDictionary<string, Sequence> dict = [];

    protected override void WhenEnabled() => this.Listen(NoticeEnum.FRAME_TAG_ACTION, payload =>
        OnHandler((string)payload[0], (FrameAniType)payload[1], (AnimStage)payload[2]));

    protected override void EachFrame()
    {
        for (int i = 0, known = dict.Count; i < known; i++)
        {
            var (tag, sequence) = dict.GetAt(i);
            if (!sequence.Steps.TryPeek(out var head)) continue;
            if (head.listen == null || (head.listen.animtype == FrameAniType.Out && sequence.Open == 0)) ActCurrent(tag);
        }
    }

    public void AddStruct(string frametag, FrameListen? listen, params FrameAct[] actarray)
    {
        if (!dict.TryGetValue(frametag, out var sequence)) dict[frametag] = sequence = new();
        sequence.Steps.Enqueue(new(listen, [.. actarray]));
    }

    public void ActCurrent(string frametag)
    {
        if (!dict.TryGetValue(frametag, out var sequence) || !sequence.Steps.TryDequeue(out var step)) return;
        foreach (var act in step.list)
        {
            if (act.animtype == FrameAniType.In) sequence.Open++;
            After(act.delay, () => Perform(act), real: true);
        }
    }

    /// <summary>A window of the tag could not open: the sequence goes on as if it had come and gone.</summary>
    public void Skip(string frametag)
    {
        if (!dict.TryGetValue(frametag, out var sequence)) return;
        sequence.Open = Math.Max(sequence.Open - 1, 0);
        if (sequence.Steps.TryPeek(out var head) && head.listen?.animtype == FrameAniType.In) ActCurrent(frametag);
    }

    void OnHandler(string tag, FrameAniType type, AnimStage stage)
    {
        if (!dict.TryGetValue(tag, out var sequence)) return;
        // A tagged window that no step opened must not take the count below 0, where no step would ever run again.
        if ((type, stage) == (FrameAniType.Out, AnimStage.End)) sequence.Open = Math.Max(sequence.Open - 1, 0);
        if (sequence.Steps.TryPeek(out var head) && head.listen == new FrameListen(type, stage)) ActCurrent(tag);
    }

    static void Perform(FrameAct act)
    {
        if (act.animtype == FrameAniType.In) ZovFrame.ShowFrame(act.frameEnum, act.objects, act.frametag);
        else ZovFrame.HideFrame(act.frameEnum);
    }

    sealed class Sequence
    {
        public readonly Queue<FrameAnimStruct> Steps = [];
        /// <summary>Windows that its steps opened and that have not finished closing.</summary>
        public int Open;
    }
}
