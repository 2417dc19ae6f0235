namespace ZovGame;

// From a skill to its launch, and the cut-in of a hero's special.
public sealed partial class Creature
{
    /// <summary>In the place of the element in the cut-in's notice: time moves again, and the cut-in is over.</summary>
    public const int CutInThaws = -100, CutInEnds = -1;

    // The cut-in is three steps of real time, and time stands still for the first two. Double speed halves them.
    const float StepSeconds = 0.35f, FollowsAfter = 0.06f, PlainUntil = 0.12f;
    const int FrozenSteps = 2, AllSteps = 3;
    const float RoleCameraDepth = -0.7f, LightCircleLift = 0.04f;
    /// <summary>The share of a special's motion that belongs to the cut-in.</summary>
    const float WindUp = 0.34f;

    // Boxed once, as they are sent in frames that otherwise allocate nothing.
    static readonly Enum Scaling = NoticeEnum.NoticeRoleScaling, Showing = NoticeEnum.NoticeRoleSkillEffectShow;
    /// <summary>What the cut-in hears besides its start: a sign in the place of the element, not shown, no skill, no creature.</summary>
    static readonly object[] Thawed = [CutInThaws, false, -1, -1], Ended = [CutInEnds, false, -1, -1];

    Routine? fire_routine, _skillRoutine;
    int _elementID, _skillUnScaleIndex;
    float _skillUnScaleDelta;
    bool isInBigSkillStep1, isInBigSkillStep2;

    /// <summary>The battlefield has let go of it; it is destroyed at the end of the frame.</summary>
    bool Dismissed => runtime?.creature != this;

    /// <summary>One shot at one target.</summary>
    public void ActiveSkill(int skillID, BulletStaticCarry staticCarry)
    {
        if (BattlefieldModule.Instance.GetCreatureRuntime(staticCarry.TargetIndex)?.creature is not { } target) return;
        int flag = SkillGroupData.Get(IDTools.GetSkillGroupID(skillID)).skillFlagDisplayID;
        if (flag > 0)
        {
            AddNewDisplay(flag, CreatureDisplayData.Get(flag).Time);
            NoticeTool.Broadcast(NoticeEnum.SKILLFLAG_NAME, SkillData.Get(skillID).Name);
        }

        staticCarry.OwnerIndex = index;
        staticCarry.TargetTrans = target.Node;
        staticCarry.up = BulletLauncher.GetPysicsDown(launcher.Node, Node, AngleTo(target.Node));
        foreach (var root in SkillTools.GetFireNode(skillID)) fire_routine = Run(Fire(root.fireID, staticCarry, root));
        AudioModule.Instance.Sound_Skill(skillID);
    }

    public IEnumerator<Wait> Fire(int fireID, BulletStaticCarry staticcarry, FireNode firenode)
    {
        var fire = FireData.Get(fireID);
        if (fire.FireDisplayID != 0) AddNewDisplay(fire.FireDisplayID, CreatureDisplayData.Get(fire.FireDisplayID).Time);
        yield return Wait.Seconds(fire.FireDelay);
        launcher.Launch(fireID, staticcarry, new(Collisions: 0, firenode, launcher.Node, AngleTo(staticcarry.TargetTrans!), Generation: 0));
        fire_routine = null;
    }

    /// <summary>Stops the time for a hero's special. Once the fight is decided there is no cut-in: it would outlast the fight.</summary>
    public void SetSkillTheme(int elementID, int skillEId, int creatureEId)
    {
        if (BattlefieldModule.Instance.Decided) return;
        if (_skillRoutine != null) OnScalingCompleted();
        _elementID = elementID;
        isInBigSkillStep1 = isInBigSkillStep2 = true;
        _skillUnScaleDelta = _skillUnScaleIndex = 0;
        ShowSkillEffectFrame(skillEId, creatureEId);
        AppControlModule.Instance.ScaleGame(0);
        RecoverNodeBlendColor2();
        ShowSkillLightCircle();
        _skillRoutine = Run(SkillScalingWithUnscaleTime());
    }

    public void ShowSkillEffectFrame(int skillEId, int creatureEId)
    {
        BattlefieldModule.CachedRoleCamera.Node.WorldPosition = bodyrenderer.Node.WorldPosition with { Z = RoleCameraDepth };
        bodyrenderer.Node.Layer = NAME_LayerRole;
        NoticeTool.Broadcast(Showing, _elementID, true, skillEId, creatureEId);
        NoticeTool.Broadcast(Scaling);
    }

    public void ShowSkillLightCircle()
    {
        PlaceLightCircle();
        var circle = BattlefieldModule.RoleBigSkillLightCircle;
        circle.Shine(ConstantColors.RoleCoveredInCols[_elementID], ConstantColors.RoleCoveredCols[_elementID]);
    }

    public IEnumerator<Wait> SkillScalingWithUnscaleTime()
    {
        while (!Dismissed)
        {
            _skillUnScaleDelta += Clock.Frame * (ConfigInGame.DoubleSpeed ? 2 : 1);
            if (_skillUnScaleDelta > FollowsAfter)
            {
                if (_skillUnScaleIndex < FrozenSteps) PlaceLightCircle();
                NoticeTool.Broadcast(Scaling);
            }
            if (_skillUnScaleDelta > PlainUntil && isInBigSkillStep2)
            {
                RecoverNodeBlendColor();
                isInBigSkillStep2 = false;
            }
            if (_skillUnScaleIndex < FrozenSteps) Flourish((_skillUnScaleIndex + _skillUnScaleDelta / StepSeconds) / FrozenSteps);
            if (_skillUnScaleDelta > StepSeconds)
            {
                _skillUnScaleDelta = 0;
                _skillUnScaleIndex++;
                if (_skillUnScaleIndex == FrozenSteps) Thaw();
                if (_skillUnScaleIndex == AllSteps) break;
            }
            yield return Wait.Frame;
        }
        OnScalingCompleted();
    }

    public void OnScalingCompleted()
    {
        bodyrenderer.Node.Layer = Layers.Creature;
        _skillRoutine?.Stop();
        _skillRoutine = null;
        NoticeTool.Broadcast(Showing, Ended);
    }

    float AngleTo(Node target) => AngleTools.GetAngle(target.World.Translation - Node.World.Translation);

    void PlaceLightCircle() =>
        BattlefieldModule.RoleBigSkillLightCircle.Node.WorldPosition = shadowpoint.WorldPosition + new Vector3(0, LightCircleLift, 0);

    /// <summary>While all else stands, the hero winds up. Only the pose is set: the motion itself waits with the time.</summary>
    void Flourish(float share)
    {
        creatureAnimator.Motions!.Find(creatureAnimator.State)?.Pose(Node, WindUp * Eases.OutCubic(Math.Min(share, 1)));
    }

    void Thaw()
    {
        bodyrenderer.CrossFade(BlendSeconds);
        creatureAnimator.Play(creatureAnimator.State, from: WindUp);
        AppControlModule.Instance.ScaleGame(BattlefieldModule.ChosenSpeed);
        BattlefieldModule.RoleBigSkillLightCircle.Node.Active = false;
        NoticeTool.Broadcast(Showing, Thawed);
    }
}
