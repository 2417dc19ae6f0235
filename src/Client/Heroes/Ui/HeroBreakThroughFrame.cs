/*
 * Celebrates a level-up by setting two snapshots of a hero side by side. Show hands both to
 * ShowFrame, and Init fills the two detail panels, adds a row for each changed skill and puts the
 * hero on the plinth. The data are taken as given: nothing is calculated or saved here except that
 * a flag of HeroModule is cleared.
 */
namespace ZovGame;

/// <summary>A hero before and after a level that matters, and the skills that it improves.</summary>
[Template("Prefabs/ui/HeroBreakThroughFrame")]
public sealed class HeroBreakThroughFrame : Popup
{
    const float Apart = 230, RingDelay = 0.25f;

    public required HeroDetailUI2 BeforeDetail, AfterDetail;
    public required Plinth HeroIcon;
    public required Node SkillParent;
    public required Button OKBtn;

    public Button CancelBtn => Cross;

    protected override Node Tree() => Frame("Breakthrough_success",
        new Node("Stage", At.Top(420, 0, 44), new RoundFill { Color = Hues.Dusk, Radius = 36 }, new Mask { Radius = 36 },
            Skin.Glow(At.Centre(1100, 800), Color.Hex(0x9A62F0)), HeroIcon = Plinth.Make(At.Centre(400, 400))),
        new Node("Comparison", At.Top(HeroDetailUI2.Height),
            BeforeDetail = HeroDetailUI2.Make(At.Centre(HeroDetailUI2.Width, HeroDetailUI2.Height, x: -Apart)),
            Arrow(y: 140),
            AfterDetail = HeroDetailUI2.Make(At.Centre(HeroDetailUI2.Width, HeroDetailUI2.Height, x: Apart), gain: true)),
        SkillParent = new("SkillParent", At.Top(0, 0, 60), new Stack { Fits = true, Gap = 10 }),
        OKBtn = Skin.Key("ui_continue", Lacquer.Sun, At.Top(124, 0, 220)));

    public static void Show(HeroDetailUIData before, HeroDetailUIData after) => ShowFrame(FrameEnum.HeroBreakThroughFrame, [before, after]);

    public override void Init(object[] objects)
    {
        // Show passes the two snapshots as a list of their own, yet they arrive at 1 and 2: index
        // 0 is not part of what Show gave.
        var (before, after) = ((HeroDetailUIData)objects[1], (HeroDetailUIData)objects[2]);
        // Clears the module's flag as soon as the window has opened, not when it closes.
        HeroModule.Instance.isBreakThough = false;
        // Tree sets the title for a breakthrough. If the level that was left cost no dust it was
        // none, and the window speaks of better skills instead.
        if (CreatureLevelData.Get(before.rhdata.level).DustCost < 1) title.Value = "ui_skill_better";
        BeforeDetail.Init(before);
        AfterDetail.Init(after);
        OKBtn.Clicked += Leave;
        // The changed skills are worked out from the hero after the step alone; each step carries
        // its own before and after.
        foreach (var step in HeroModule.ChangedSkills(after.rhdata)) SkillRow(step).Parent = SkillParent;
        // With no changed skill the empty stack is switched off, so that it takes no part in the
        // layout.
        SkillParent.Active = SkillParent.Children.Count > 0;
        HeroIcon.Show(CreatureData.Get(before.rhdata.c));
        HeroIcon.Ring(RingDelay);
    }

    /// <summary>From what was to what is.</summary>
    public static Node Arrow(float y) => Skin.Icon("arrow_right", At.Centre(60, 60, y: y)).Node;

    /// <summary>
    /// Both halves share one icon, since the skill stays the same and only its level differs.
    /// </summary>
    static Node SkillRow(HeroModule.SkillStep step) => new("Skill", At.Top(104),
        Skill(step.Icon, step.Before, At.Left(366)), Arrow(y: 0), Skill(step.Icon, step.After, At.Right(366)));

    static Node Skill(string icon, int skill, Area at)
    {
        var row = SkillData.Get(skill);
        return Skin.Well(at,
            Skin.Picture(CacheModule.Instance.LoadResources<Sprite>(icon), At.Spot(Anchor.Left, 88, 88, x: 52)).Named("skillIcon"),
            Skin.Title($"{row.LevelNum}", 32, At.BottomLeft(40, 40, x: 64, y: 2)),
            Skin.Words(row.Name, 30, At.Inset(110, 6, 8, 6), align: 0).Named("skillTitle"));
    }
}
