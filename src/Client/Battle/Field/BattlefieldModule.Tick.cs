/*
 * Runs a fight on two clocks. Each frame samples the frame rate, counts the frames behind
 * RealTime, keeps the creatures on the map, updates the timers of the active ones and then drives
 * logicFrameTimer. That timer, built by StartFight and reset by EndFight, calls Tick at intervals
 * of delay, where creatures count down, measure their distances and decide. Pause and speed
 * changes are passed on to the same timer.
 */
namespace ZovGame;

// What the field does in every frame, and in every tick.
public sealed partial class BattlefieldModule : IAppControl
{
    const float FrameRateWindow = 0.5f;

    /// <summary>
    /// Null before the first StartFight and after destruction, so calls from outside a fight fall
    /// through the null checks.
    /// </summary>
    VaskTimer? logicFrameTimer;
    float _updateLeftTime = FrameRateWindow, _sumFPS;
    int _sumFrames;

    public override void Init()
    {
        AppControlModule.Instance.Add(this);
        GameController.Instance.FPS = Clock.PicturesASecond;
    }

    protected override void EachFrame()
    {
        SampleFrameRate();
        if (!AppControlModule.Instance.IsPause) frames++;
        // A buff that kills may bring the next wave into the list.
        for (int i = 0; i < creatures.Count; i++)
        {
            // Comes before the timer below, so that a tick in this frame measures from positions
            // inside the field.
            if (creatures[i].creature != null) KeepOnMap(creatures[i]);
            if (creatures[i].runtimeState == RuntimeState.Active) creatures[i].UpdateTimer();
        }
        logicFrameTimer?.Update();
    }

    protected override void WhenDestroyed()
    {
        AppControlModule.Instance.Remove(this);
        logicFrameTimer?.Reset();
        logicFrameTimer = null;
    }

    public void StartFight()
    {
        logicFrameTimer = VaskTimer.ByFrames();
        // OnTimeScale reaches only a timer that already exists, so a new one has to be given the
        // current speed here.
        logicFrameTimer.MutiSpeedChangeAllTask(AppControlModule.Instance.ScaleTimeNum);
        RoleBigSkillLightCircle.Node.Active = false;
        BossID = GetBossID();
        logicFrameTimer.AddTimeTask(_ => Tick(), delay, VaskTimeUnit.Second, count: 0);
        if (Stage.Camera is { } camera) camera.Operator = new FightView(camera).Follow;
    }

    public void EndFight()
    {
        logicFrameTimer?.Reset();
        RemoveAllCreature();
        GameController.Instance.roomFight?.ClearBattleCreature();
        BattleState = BattleState.normal;
        RoleBigSkillLightCircle.Node.Active = false;
        ObjTools.ClearFightGoPool();
        Stage.Camera?.Operator = null;
    }

    public void OnPause(bool pause) => logicFrameTimer?.PauseAllTask(pause);

    public void OnTimeScale(float scaleNum) => logicFrameTimer?.MutiSpeedChangeAllTask(scaleNum);

    /// <summary>
    /// An index outside the list finds no creature, and the hit is dropped.
    /// </summary>
    public void BulletColide(int index, Vector2 dir, BulletStaticCarry staticCarry, BulletDynamicCarry dynamicCarry) =>
        GetCreatureRuntime(index)?.ButtleCollideMe(dir, staticCarry, dynamicCarry);

    public void RemoveAllCreature()
    {
        // Ticks work on activeCreatures, a list of its own, so it has to be emptied too.
        Remove(_ => true);
        activeCreatures.Clear();
    }

    void SampleFrameRate()
    {
        // Averages over half a second: at a steady 60 frames a second, about 30 samples are summed
        // and divided by their number.
        _updateLeftTime -= Clock.Frame;
        _sumFrames++;
        _sumFPS += Clock.PicturesASecond;
        if (_updateLeftTime > 0) return;
        GameController.Instance.FPS = _sumFPS / _sumFrames;
        _updateLeftTime = FrameRateWindow;
        _sumFPS = _sumFrames = 0;
    }

    static void KeepOnMap(CreatureRuntimeData creature)
    {
        var inside = Vector2.Clamp(creature.Pos, Maps.FieldFrom, Maps.FieldTo);
        if (inside != creature.Pos) creature.Pos = inside;
    }

    void Tick()
    {
        // A snapshot: a creature that joins while others decide gets its first turn in the next
        // tick.
        activeCreatures.Clear();
        foreach (var creature in creatures)
            if (creature.runtimeState == RuntimeState.Active) activeCreatures.Add(creature);
        foreach (var creature in activeCreatures)
        {
            // Stops at the first value that isn't above 0, while cooldowns go on falling.
            if (creature.BusyTime > 0) creature.BusyTime -= delay;
            foreach (var skill in creature.SkillRuntimeDataList) skill.curCD -= delay;
        }
        // Measured before anyone decides, so that all choose by the same positions, whatever their
        // order.
        MeasureDistances();
        foreach (var creature in activeCreatures) Decide(creature);
    }

    /// <summary>From each creature's middle to the edge of every other.</summary>
    void MeasureDistances()
    {
        Span<Vector2> places = stackalloc Vector2[activeCreatures.Count];
        for (int i = 0; i < places.Length; i++) places[i] = activeCreatures[i].Pos;
        for (int i = 0; i < places.Length; i++)
        {
            var distances = activeCreatures[i].OtherDistanceList;
            distances.Clear();
            for (int j = 0; j < places.Length; j++)
            {
                var other = activeCreatures[j];
                // Only the other's Circle is taken off: middles 5 apart and a Circle of 1 give 4,
                // and an overlap gives 0. The creature itself is listed too, at 0.
                float distance = Math.Max(Vector2.Distance(places[i], places[j]) - other.Circle, 0);
                InsertByDistance(distances, new(other.index, distance, other.baseInfo.ctype));
            }
        }
    }

    /// <summary>Behind all that are as near: equals keep their order.</summary>
    static void InsertByDistance(List<OtherDistance> distances, OtherDistance entry)
    {
        // Searches from the far end: into 1, 3, 3 a new 3 goes last, and a 2 goes to place 1.
        int place = distances.Count;
        while (place > 0 && distances[place - 1].distance > entry.distance) place--;
        distances.Insert(place, entry);
    }

    /// <summary>One creature's fault must not cost the others their turn.</summary>
    void Decide(CreatureRuntimeData creature)
    {
        try { Behavior(creature.index, creature.baseInfo.ctype, creature.GetHostileType()); }
        catch (Exception error) { Stage.Report(error); }
    }

    void Remove(Predicate<CreatureRuntimeData> which)
    {
        // Backwards, because RemoveAt moves only the entries behind it, which have already been
        // checked.
        for (int i = creatures.Count - 1; i >= 0; i--)
        {
            if (!which(creatures[i])) continue;
            creatures[i].DeleteTimer();
            creatures[i].UnRegist(creatures[i].creature);
            creatures.RemoveAt(i);
        }
    }
}
