namespace ZovGame;

/// <summary>Swapping two heroes by dragging: it moves the slots' holders, and <see cref="Antics"/> makes the figures follow them.</summary>
public sealed class TeamDrag(GameController world)
{
    public const string EffectGoPaht = "Animation/ani_prefabs/effect/select_light";

    const int None = -1;
    const float LandingSeconds = 0.25f;

    /// <summary>Stands for the end of a drag where a place is asked for.</summary>
    public static readonly Vector3 Dropped = new(-1);

    static readonly Vector2 Reach = new(0.15f, 0.2f);
    static readonly Vector3 OutOfSight = new(0, 0, -100);

    readonly List<Vector3> mHerosPosRecordedList = [];
    readonly List<Node> mHeroCachedObjs = [];
    int mSaveSiwtchIdx = None;
    double lastStep = double.MinValue;
    Node? marks;

    /// <summary>Nobody is being carried or still on the way down.</summary>
    public bool Settled => world.Clock.Real > lastStep + LandingSeconds;
    public bool Carrying => marks != null;
    public Node? EffectGoSelectedLight { get; private set; }

    /// <summary>A drag begins: notes where the holders stand.</summary>
    public void UpdateHeroPosList()
    {
        mHerosPosRecordedList.Clear();
        mHeroCachedObjs.Clear();
        mSaveSiwtchIdx = None;
        var holders = Enumerable.Range(0, GameController.Slots)
            .Select(slot => world.UnitsLayer.Find($"bpoint{slot}")).OfType<Node>().ToList();
        if (holders.Count < GameController.Slots)
        {
            Log.Error("error report: UpdateHeroPosList.bPoint");
            return;
        }
        mHeroCachedObjs.AddRange(holders);
        mHerosPosRecordedList.AddRange(holders.Select(holder => holder.WorldPosition));
    }

    public Node? ReturnDragablePoint(int idx) => mHeroCachedObjs.ElementAtOrDefault(idx);

    /// <summary>The dragged hero's feet are at a place, or it was <see cref="Dropped"/>.</summary>
    public void FakeCheckAndSwitchPos(Vector3 lastVector3, int originBirthIdx)
    {
        if (lastVector3 == Dropped)
        {
            Drop(originBirthIdx);
            return;
        }
        lastStep = world.Clock.Real;
        marks ??= new("SlotMarks", [.. mHerosPosRecordedList.Select(SlotLight.Mark)]) { Parent = world.roomobj };
        int target = mHerosPosRecordedList.FindIndex(place =>
            Math.Abs(place.X - lastVector3.X) < Reach.X && Math.Abs(place.Y - lastVector3.Y) < Reach.Y);
        ShowEffectGoSelectedLight(target == None ? OutOfSight : mHerosPosRecordedList[target]);
        if (target == originBirthIdx) target = None;
        if (target != None && target != mSaveSiwtchIdx) AudioModule.Instance.Sound_Custom("wheel_tick");
        mSaveSiwtchIdx = target;
        if (target == None) ResetOringinPosWithTeam(originBirthIdx, false);
        else RefreshPosWithTeam(target, originBirthIdx);
    }

    /// <summary>The hero at the target makes room.</summary>
    public void RefreshPosWithTeam(int findNearestIdx, int originBirthIdx)
    {
        ResetOringinPosWithTeam(originBirthIdx, false);
        mHeroCachedObjs[findNearestIdx].WorldPosition = mHerosPosRecordedList[originBirthIdx];
    }

    public void ResetOringinPosWithTeam(int originIdx, bool isEnd)
    {
        for (int slot = 0; slot < mHeroCachedObjs.Count; slot++)
            if (isEnd || slot != originIdx) mHeroCachedObjs[slot].WorldPosition = mHerosPosRecordedList[slot];
    }

    public void ShowEffectGoSelectedLight(Vector3 inputPos)
    {
        EffectGoSelectedLight = EffectGoSelectedLight.OrNull() ?? ObjTools.CreateFromTemplate(null, EffectGoPaht);
        EffectGoSelectedLight?.WorldPosition = inputPos;
        EffectGoSelectedLight?.Active = inputPos != OutOfSight;
    }

    /// <summary>Ends a drag and swaps nobody.</summary>
    public void Cancel()
    {
        mSaveSiwtchIdx = None;
        ResetOringinPosWithTeam(None, true);
        EffectGoSelectedLight.OrNull()?.Active = false;
        marks?.Destroy();
        marks = null;
    }

    void Drop(int origin)
    {
        int target = mSaveSiwtchIdx;
        // Everybody heads back first: the change may be refused, and the figures must show the team as it is.
        Cancel();
        if (target == None) return;
        List<int> team = [.. world.GetTeamListInCurScene()];
        (team[origin], team[target]) = (team[target], team[origin]);
        TeamActions.Change(team, changed =>
        {
            if (changed) ShowSwapped(team, origin, target);
        });
    }

    void ShowSwapped(List<int> team, int origin, int target)
    {
        var before = world.FakeCreatueList.ConvertAll(figure => figure.OrNull()?.Get<Antics>());
        if (before[origin]?.Node.GetBelow<FakeCreatureUI>()?.frameState is not { } state) return;
        (before[origin], before[target]) = (before[target], before[origin]);
        world.CreateFakeCreatures(team);
        foreach (var (figure, old) in world.FakeCreatueList.Zip(before))
            if (old != null) figure?.Get<Antics>()!.TakeOver(old);
        world.ActiveFakeBtn(state);
        NoticeTool.Broadcast(NoticeEnum.HERO_EXCHANGE);
    }
}
