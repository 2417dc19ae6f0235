/*
 * Runs the sandbox panel: AddRole lists the creatures, a tap selects one, and HandleModify adds it
 * to the list of the chosen side. After each addition DoAddCreatures rebuilds the whole
 * battlefield from both lists, data first and then the figures at the birth places. StartFight
 * starts the battle, EachFrame passes on speed changes while it runs, and DelAll ends it and
 * empties both lists. The chosen skill and its seconds are static, so code without the panel can
 * read them.
 */
using System.Globalization;

namespace ZovGame;

/// <summary>The sandbox's panel: any creatures on both sides, at any speed, without a room and without a result.</summary>
public sealed partial class ArtScene_GMFrame : Component
{
    const int Level = 100, Star = 5, Nobody = -1;
    const float Scatter = 0.5f, FastestSpeed = 10, UsualInterval = 2;

    static SKILLVALUE _skillvalue;
    static float _selSkillCD;

    public bool _acitveArtsceneGmframe, ShowUI;
    public float ScaleRange = 1;

    /// <summary>
    /// What was added to each side. The field is rebuilt from these lists, so an entry stays until
    /// DelAll clears them.
    /// </summary>
    readonly List<CreatureBuild> herobuildlist = [], enimybuildlist = [];
    PARTYVALUE _partyvalue;
    bool isRunning;
    /// <summary>
    /// The speed last applied by EachFrame. It starts at 0, so the first frame of the first fight
    /// applies even the unchanged speed 1.
    /// </summary>
    float _scaleRange;
    /// <summary>
    /// The creature's id and the position of its entry in Content. They are set and cleared
    /// together.
    /// </summary>
    int mSelIdInEdata = Nobody, mSelChildCount = Nobody;

    public static SKILLVALUE SelSkillvalue => _skillvalue;
    public static float SelSkillCD => _selSkillCD;

    static BattlefieldModule Field => BattlefieldModule.Instance;

    Node HeroPlace => Stage.Scene.Find($"map/{GameController.TeamPlaces}/birth_0")!;
    Node EnemyPlace => Stage.Scene.Find($"map/{GameController.EnemyPlaces}/birth_0")!;

    protected override void WhenCreated()
    {
        if (!_acitveArtsceneGmframe) return;
        // Marks the battlefield as a test scene before any creature can be added.
        Field.InArtTestScene = true;
        btn1.Clicked += AddRole;
        btnHandle.Clicked += HandleModify;
        btnDelAll.Clicked += DelAll;
        btnRun.Clicked += () => OnModifyRunState(true);
        btnStop.Clicked += () => OnModifyRunState(false);
        // Read with a decimal point whatever the device's language; a text that is no number gives
        // 2 seconds.
        InputSkillLength.Ended += text =>
            _selSkillCD = float.TryParse(text, CultureInfo.InvariantCulture, out float seconds) ? seconds : UsualInterval;
        SliderSpeed.Changed += share =>
        {
            // The share is turned into a speed: 0.25 * 10 gives 2.5, shown as 2.500. EachFrame
            // applies it.
            ScaleRange = share * FastestSpeed;
            txtSliderSpeedShow.Value = $"{ScaleRange:F3}";
        };
        btnListUI.Clicked += OnListUIClick;
        dpSkill.Chosen += OnDropSkillChanged;
        dpParty.Chosen += OnDropPartyChanged;
        ArrangePanel();
    }

    protected override void EachFrame()
    {
        bool moved = Math.Abs(_scaleRange - ScaleRange) > 0.001f;
        if (!isRunning || !moved) return;
        _scaleRange = ScaleRange;
        ModifyRunningScale(ScaleRange);
    }

    public void AddRole()
    {
        // The old entries are about to go, so a kept position would point at a wrong or missing
        // one.
        mSelIdInEdata = mSelChildCount = Nobody;
        dpParty.Node.Active = true;
        dpParty.Index = (int)PARTYVALUE.MINE;
        // Copied to an array because destroying changes the children. They must be gone at once:
        // the new entries are later found by their position in Content, which has to begin at 0.
        foreach (var old in Content.Children.Reverse().ToArray()) old.DestroyNow();
        Item.Active = false;
        // Heroes, and other creatures that have a third skill. The position counts only the rows
        // that pass, so it equals the entry's place in Content.
        foreach (var (position, creature) in CreatureData.All.Where(row => row.isHero || HasThirdSkill(row)).Index())
        {
            var entry = ObjTools.CopyObject(Content, Item);
            entry.Active = true;
            entry.Children[1].Get<Text>()!.Value = LanguageData.All.First(text => text.key == creature.Name).chinese;
            entry.Get<Button>()!.Clicked += () =>
            {
                // Must come before the fields change, since it still needs the previous position
                // to remove its mark.
                OnChildBtnChanged(mSelChildCount, position);
                mSelIdInEdata = creature.ID;
                mSelChildCount = position;
            };
        }
    }

    /// <summary>
    /// Unmarks first and marks second, so tapping the selected entry again leaves it marked.
    /// </summary>
    public void OnChildBtnChanged(int oldIdx, int newIdx)
    {
        if (oldIdx != Nobody) Content.Children[oldIdx].Children[0].Active = false;
        Content.Children[newIdx].Children[0].Active = true;
    }

    public void OnDropSkillChanged(int index) => _skillvalue = (SKILLVALUE)index;

    public void OnDropPartyChanged(int index) => _partyvalue = (PARTYVALUE)index;

    /// <summary>
    /// Adds the selected creature to the chosen side; without a selection it does nothing. Ids run
    /// from 1 within a side: with two already there, the next gets 3.
    /// </summary>
    public void HandleModify()
    {
        if (mSelIdInEdata < 0) return;
        var side = _partyvalue == PARTYVALUE.MINE ? herobuildlist : enimybuildlist;
        side.Add(new() { id = side.Count + 1, posID = 0, lv = Level, star = Star, creatureid = mSelIdInEdata, delay = 1 });
        DoAddCreatures();
    }

    /// <summary>
    /// Starts from an empty field because both lists are enlisted whole each time; otherwise
    /// earlier creatures would be there twice. Data comes before figures, as CreateCreatures asks
    /// the field which creatures it has.
    /// </summary>
    public void DoAddCreatures()
    {
        Field.RemoveAllCreature();
        SetPlayerCreatures(herobuildlist);
        SetEnimies(enimybuildlist);
        CreateCreatures();
    }

    public static void SetPlayerCreatures(List<CreatureBuild> list)
    {
        foreach (var (position, build) in list.Index()) Enlist(build, CreatureType.partner, position).runtimeState = RuntimeState.Active;
    }

    /// <summary>
    /// Enemies take their place from posID and keep their list position as Pass. They wait in
    /// Preload until Place makes them active.
    /// </summary>
    public static void SetEnimies(List<CreatureBuild> list)
    {
        foreach (var (position, build) in list.Index())
        {
            var enemy = Enlist(build, CreatureType.enimy, build.posID);
            enemy.Pass = position;
            enemy.runtimeState = RuntimeState.Preload;
            enemy.BirthIndex = build.posID;
        }
    }

    public void CreateCreatures()
    {
        ClearCreatures();
        foreach (int index in Field.GetHeroRuntimeIDList()) Place(HeroPlace, index);
        foreach (int index in Field.GetEnimy()) Place(EnemyPlace, index);
    }

    public void ClearCreatures()
    {
        foreach (var figure in HeroPlace.Children.Reverse().Concat(EnemyPlace.Children.Reverse()).ToArray()) figure.DestroyNow();
    }

    public static Node CreateCreatureByIndex(Node birthPoint, int index) => Creature.CreateCreature(birthPoint, index);

    public void OnModifyRunState(bool runState)
    {
        if (runState) StartFight();
        OnListUIClick();
        btnRun.Node.Active = true;
        btnStop.Node.Active = false;
    }

    /// <summary>
    /// Ignored while a fight runs; only DelAll allows a new one. The field is prepared with a new
    /// random number before it starts, and isRunning then lets EachFrame apply the speed.
    /// </summary>
    public void StartFight()
    {
        if (isRunning) return;
        Field.Prepare(Stage.Random.Next());
        Field.StartFight();
        BattleCountModule.Instance.BattleStartInit();
        Field.BattleState = BattleState.fighting;
        isRunning = true;
    }

    public static void PauseFight() => Field.BattleState = BattleState.pause;

    public static void ModifyRunningScale(float scale) => AppControlModule.Instance.ResetScaleGame(scale);

    public void OnListUIClick()
    {
        ShowUI = !ShowUI;
        ArrangePanel();
    }

    public void DelAll()
    {
        ClearCreatures();
        // Left on the field without their figures, they would fight on at the next start.
        Field.RemoveAllCreature();
        herobuildlist.Clear();
        enimybuildlist.Clear();
        // The mark must go before the position is reset, or the entry could no longer be found.
        if (mSelChildCount != Nobody) Content.Children[mSelChildCount].Children[0].Active = false;
        mSelIdInEdata = mSelChildCount = Nobody;
        dpSkill.Index = (int)SKILLVALUE.AUTO;
        dpParty.Index = (int)PARTYVALUE.MINE;
        if (isRunning)
        {
            Field.EndFight();
            ScaleRange = 1;
            // Applied directly, because EachFrame stops passing on the speed once isRunning is
            // false.
            ModifyRunningScale(ScaleRange);
        }
        isRunning = false;
    }

    /// <summary>
    /// Needs at least three entries with the third above zero: [4, 7, 9] passes, while [4, 7] and
    /// [4, 7, 0] do not.
    /// </summary>
    static bool HasThirdSkill(CreatureData creature) => creature.SkillGroupArray is [_, _, var third, ..] && third > 0;

    static CreatureRuntimeData Enlist(CreatureBuild build, CreatureType side, int place)
    {
        // A creature that can't have five stars has no physique for them.
        int star = Math.Min(build.star, CreatureData.Get(build.creatureid).MaxStar);
        int physique = IDTools.GetPhysicsID(build.creatureid, star);
        var creature = new CreatureRuntimeData(Field.CreaturesCount(), side, build.creatureid, physique, build.lv, star, place);
        Field.AddCreatureData(creature);
        return creature;
    }

    void Place(Node birthPoint, int index)
    {
        // One random offset between -0.5 and 0.5 serves both axes, so figures spread along a
        // diagonal: a draw of 0.25 moves one by (-0.25, -0.25).
        float along = float.Lerp(-Scatter, Scatter, Stage.Random.NextSingle());
        CreateCreatureByIndex(birthPoint, index).Position += new Vector3(along, along, 0);
        Field.creatures[index].runtimeState = RuntimeState.Active;
    }

    /// <summary>
    /// The list and the fight controls take turns: skill tabs, clear key and slider show only while
    /// the list is hidden, and the arrow flips with it.
    /// </summary>
    void ArrangePanel()
    {
        ListUIPart.Active = ShowUI;
        btnListUI.Node.Scale = new(1, ShowUI ? 1 : -1, 1);
        dpSkill.Node.Active = btnDelAll.Node.Active = SliderSpeed.Node.Active = !ShowUI;
    }

    /// <summary>
    /// The tabs' index is cast straight to this enum, so the order must match the labels: Any skill
    /// is 0, Skill 3 is 3. The same holds for PARTYVALUE.
    /// </summary>
    public enum SKILLVALUE { AUTO, FIR_SK, SEC_SK, THI_SK }

    public enum PARTYVALUE { MINE, ENEMY }
}
