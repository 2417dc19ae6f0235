namespace ZovGame;

/// <summary>A display that a figure shows at present.</summary>
public sealed class DisplayMsg(CreatureDisplayData row)
{
    public CreatureDisplayData data = row;
    public readonly List<(string Path, Node Node)> gos = [];
    /// <summary>Seconds, or <see cref="Creature.Endless"/>.</summary>
    public float leftTime;
}

// What a figure shows of all that happens to it: effects on its points, a motion, a tint, a number.
public sealed partial class Creature
{
    /// <summary>The time of a display that stays until it is removed.</summary>
    public const float Endless = float.NaN;

    const int HitDisplay = 1, AttackDisplay = 11, SecondHitDisplay = 110, SecondAttackDisplay = 111;
    const float LeastFpsForNumbers = 40, SecondsBetweenNumbers = 0.15f, SecondsBetweenEffects = 0.22f;
    const long LargestInFull = 99_999;
    /// <summary>Room that is made at the start, so that the end of a display allocates nothing.</summary>
    const int UsualDisplays = 16;

    /// <summary>The oldest first.</summary>
    public readonly List<DisplayMsg> displayObjList = [];
    /// <summary>The motion that the top display asks for.</summary>
    public string? curAnim;

    /// <summary>Effects that have played, switched off on their points: the same few come again with every hit.</summary>
    readonly List<(string Path, Node Node)> spareEffects = new(UsualDisplays);
    readonly Stack<DisplayMsg> spareDisplays = new(UsualDisplays);
    double _flyTextTime = double.MinValue;

    /// <param name="time">0 or less for as long as its motion lasts.</param>
    public void AddNewDisplay(int id, float time)
    {
        if (id == 0) return;
        var row = CreatureDisplayData.Get(id = OfOwnBody(id));
        var display = spareDisplays.TryPop(out var spare) ? spare : new(row);
        display.data = row;
        display.leftTime = time <= 0 ? SkillTools.MatchAnimatonTime(creatureAnimator, row.CreatureAction) : time;
        if (!Echoes(display))
        {
            Add2Point(frontpoint, row.FrontAdd, display);
            Add2Point(backpoint, row.BackAdd, display);
            Add2Point(toppoint, row.TopAdd, display);
            Add2Point(bottompoint, row.DownAdd, display);
        }
        displayObjList.Add(display);
        OnDisplayDicChange();
        AudioModule.Instance.Sound_Display(id);
    }

    /// <summary>The oldest of this id, whichever body it was added to.</summary>
    public void RemoveDisplay(int id)
    {
        for (int i = 0; i < displayObjList.Count; i++)
            if (OfOwnBody(displayObjList[i].data.CreatureDisplayID) == OfOwnBody(id))
            {
                End(i);
                return;
            }
    }

    public void Add2Point(Node point, string path, DisplayMsg display)
    {
        if (path == "" || (TakeSpare(point, path) ?? ObjTools.CreateFromTemplate(point, path)) is not { } effect) return;
        effect.Active = true;
        display.gos.Add((path, effect));
    }

    public void ClearPoint(Node point)
    {
        spareEffects.RemoveAll(spare => spare.Node.Parent == point);
        ObjTools.ClearChild(point);
    }

    public void ClearAllPoint()
    {
        foreach (var point in (ReadOnlySpan<Node>)[toppoint, bottompoint, frontpoint, backpoint]) ClearPoint(point);
        displayObjList.Clear();
        OnDisplayDicChange();
    }

    /// <summary>Motion and tint each come from the display of their highest priority; among equals from the latest.</summary>
    public void OnDisplayDicChange()
    {
        CreatureDisplayData? moving = null, tinting = null;
        foreach (var display in displayObjList)
        {
            var row = display.data;
            if (moving == null || row.ActionPriority.Value >= moving.ActionPriority.Value) moving = row;
            if (tinting == null || row.ColorPriority.Value >= tinting.ColorPriority.Value) tinting = row;
        }

        curAnim = moving is { CreatureAction.Length: > 0 } ? moving.CreatureAction : null;
        // Whoever is hit on his way walks on: standing for the rest of the tick would be seen as a stumble.
        if (moving != null || GetCurState() == RuntimeState.Active) ChangeBodyAnim(TargetPos == Vector3.Zero ? IdleMotion : RunMotion);

        if (isInBigSkillStep2) return;
        if (isInBigSkillStep1 && IsPlain(curAnim)) isInBigSkillStep1 = false;
        if (isInBigSkillStep1 || tinting is not { Color.Length: > 0 }) RecoverNodeBlendColor();
        else SetNodeBlendColor(ColorTools.ToColor(tinting.Color), tinting.ColorScale, tinting.ColorType);
    }

    /// <param name="scale">How thickly the color lies on the body.</param>
    /// <param name="colortype">0 leaves the body as it is.</param>
    public void SetNodeBlendColor(Color color, float scale, int colortype) =>
        bodyrenderer.Look = colortype == 0 ? null : FightLooks.Instance.Flash(color.Fade(scale));

    public void RecoverNodeBlendColor() => bodyrenderer.Look = null;

    /// <summary>The look of the cut-in.</summary>
    public void RecoverNodeBlendColor2() => SetNodeBlendColor(Color.White, 1, colortype: 0);

    public void ShowHpChange(Vector2 dir, int displayID, float deltahp, bool isbig)
    {
        if (displayID == 0) return;
        AddNewDisplay(displayID, CreatureDisplayData.Get(displayID).Time);
        AddFlyText(displayID, dir.X <= 0, deltahp, isbig);
        if (dir != Vector2.Zero && deltahp > 0) poise.Flinch(hard: isbig);
        if (isbig && deltahp > 0) AudioModule.Instance.Sound_Blow("crit");
        topbar.HpMax = runtime!.MaxHP;
        topbar.Hp = runtime.Hp;
    }

    /// <summary>Numbers are the first thing to go when there are too many, or when the computer is slow.</summary>
    public void AddFlyText(int displayID, bool fromleft, float damage, bool isbig)
    {
        if (displayID == 0 || GameController.Instance.FPS < LeastFpsForNumbers || Clock.Game - _flyTextTime < SecondsBetweenNumbers) return;
        var row = CreatureDisplayData.Get(displayID);
        if (row.DigitalPrefab == "" || ObjTools.CreateFightObject(Node.Parent, row.DigitalPrefab) is not { } number) return;
        _flyTextTime = Clock.Game;

        var flight = number.GetBelow<DestoryParent>()!;
        flight.Init(row.DigitalPrefab);
        number.Get<FlyText>()!.Show($"{(isbig ? ConfigInGame.FLYTEXT_CRI : "")}{Brief((long)Math.Abs(damage))}", overHero: runtime!.IsHero);
        flight.FlyAnim.Play(isbig ? row.BigAnim : row.LeftAnim);
        number.WorldPosition = uipoint.WorldPosition;
    }

    /// <summary>Eight digits would lie over each other and over whom they hit.</summary>
    static string Brief(long amount) => amount > LargestInFull ? UITools.ShowBigNumber(amount).Replace(" ", "") : $"{amount}";

    int OfOwnBody(int id) => id switch
    {
        HitDisplay when changeBody => SecondHitDisplay,
        AttackDisplay when changeBody => SecondAttackDisplay,
        _ => id,
    };

    /// <summary>The same effect has only just begun: six heals in a row would bury whom they heal.</summary>
    bool Echoes(DisplayMsg display)
    {
        foreach (var shown in displayObjList)
            if (shown.data == display.data && shown.gos.Count > 0 && display.leftTime - shown.leftTime < SecondsBetweenEffects) return true;
        return false;
    }

    Node? TakeSpare(Node point, string path)
    {
        for (int i = 0; i < spareEffects.Count; i++)
        {
            var spare = spareEffects[i];
            if (spare.Path != path || spare.Node.Parent != point) continue;
            spareEffects.RemoveAt(i);
            return spare.Node;
        }
        return null;
    }

    void CountDisplaysDown()
    {
        float delta = Clock.Delta;
        for (int i = 0; i < displayObjList.Count; i++)
            if ((displayObjList[i].leftTime -= delta) <= 0) End(i--);
    }

    void End(int position)
    {
        foreach (var effect in displayObjList[position].gos)
        {
            effect.Node.Active = false;
            spareEffects.Add(effect);
        }
        displayObjList[position].gos.Clear();
        spareDisplays.Push(displayObjList[position]);
        displayObjList.RemoveAt(position);
        OnDisplayDicChange();
    }

    static bool IsPlain(string? motion) =>
        motion == null || motion.Contains(NAME_idle) || motion.Contains(NAME_run) || motion.Contains(NAME_attack);
}
