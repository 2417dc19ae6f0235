/*
 * Shows the daily boss with its poster, its figure and two skill keys that open an explaining
 * bubble. SetFsInfo picks the entry, prepares the fight and sets BossID and bossType; the skill
 * icon, the figure and the bubble read these afterwards. SetPage ties the keys and ClearPage
 * unties them, so the two have to stay in step. Enter hands the prepared fight and its entry to
 * the GameController.
 */
using static ZovGame.ConfigInGame;

namespace ZovGame;

public enum BossType { Dragon, Sandworm, lizard, lizardBoss }

/// <summary>The Crown of the Day: a boss who cannot be beaten, and the two skills to know about.</summary>
[Template("Prefabs/ui/SpTaskDragon")]
public sealed class SpTaskDragon : ChallengePage
{
    const string CommonSkillDes = "Boss008", CommonSkillIcon = "Images/skill_icon/skill_icon_102";
    const string Posters = "Images/NewSpTask/specialLEVEL_image_";
    /// <summary>
    /// SkillStep is both the distance between the two keys and the shift of the bubble, so the
    /// bubble keeps the same position relative to the key that was tapped.
    /// </summary>
    const float SkillsUp = 760, SkillStep = 160, BubbleX = 476;

    /// <summary>In the order of <see cref="BossType"/>.</summary>
    static readonly (int[] Entries, string Name, int Poster, string Skill)[] Bosses =
    [
        ([6001, 6005], "Boss002", 3, "Boss003"),
        ([6002], "Boss013", 8, "Boss007"),
        ([6003], "Boss006", 7, "Boss014"),
        ([6004, 6006], "Boss004", 4, "Boss005"),
    ];

    public required Button MaskBtn, Skill_1, Skill_2;
    public required Node ItemFrame, Explanation;
    public required Image Icon;
    public required Text desc;
    public BossType bossType;

    public int BossID { get; private set; }

    protected override ChallengeMode Mode => ChallengeMode.Boss;
    protected override IEnumerable<Xint> Prizes => BossRewardData.All.SelectMany(tier => tier.PropID);

    /// <summary>
    /// Needs BossID, and a creature with at least two skill groups, since it takes the second.
    /// </summary>
    Sprite? OwnSkillIcon => Art.Picture(SkillGroupData.Get(CreatureData.Get(BossID).SkillGroupArray[1]).Icon);

    protected override Node Tree() => Challenge(Wall.Peach, Lacquer.Of(0xE8A877, 0xB86A58, 0xF2C09A), "sptask_page_3", "ui_crown_text",
        Skill_1 = SkillKey(null, x: 130),
        Skill_2 = SkillKey(Art.Picture(CommonSkillIcon), x: 130 + SkillStep),
        ItemFrame = new(nameof(ItemFrame), At.Fill(),
            MaskBtn = Skin.Catcher(At.Inset(top: -TopBar - 112), Skin.Tick(),
                Explanation = Skin.Bubble(At.Spot(Anchor.BottomLeft, 840, 240, x: BubbleX, y: SkillsUp + 230), new Pop(),
                    Icon = Skin.Picture(null, At.Spot(Anchor.Left, 120, 120, x: 90)),
                    desc = Skin.Words("", 34, At.Inset(174, 20, 28, 20), align: 0)))));

    public override void SetPage(int pageIndex)
    {
        ItemFrame.Active = false;
        base.SetPage(pageIndex);
        // When hiding, ShowSkillInfo returns before it looks at the skill arguments, so their
        // values do not matter here.
        MaskBtn.Clicked += () => ShowSkillInfo(isShow: false, isCommon: true, BossType.Dragon);
        // bossType is read at the tap, not when the handler is added, so a boss chosen later is
        // still the one explained.
        Skill_1.Clicked += () => ShowSkillInfo(isShow: true, isCommon: false, bossType);
        Skill_2.Clicked += () => ShowSkillInfo(isShow: true, isCommon: true, bossType);
        // Comes after base.SetPage because OwnSkillIcon looks up BossID, which SetFsInfo sets.
        Skill_1.Node.Get<Image>()!.Sprite = OwnSkillIcon;
    }

    public override void ClearPage()
    {
        base.ClearPage();
        // Handlers add up, so without these calls a reset page would run each of them twice.
        MaskBtn.Forget();
        Skill_1.Forget();
        Skill_2.Forget();
    }

    public void ShowSkillInfo(bool isShow, bool isCommon, BossType bossType)
    {
        ItemFrame.Active = isShow;
        if (!isShow) return;
        // The bubble stands at x 476 for the boss's own skill and at 476 + 160 = 636 for the
        // common one.
        Explanation.Area!.Anchored = Explanation.Area.Anchored with { X = BubbleX + (isCommon ? SkillStep : 0) };
        desc.Value = isCommon ? CommonSkillDes : Bosses[(int)bossType].Skill;
        Icon.Sprite = isCommon ? Art.Picture(CommonSkillIcon) : OwnSkillIcon;
    }

    protected override void SetFsInfo()
    {
        data = SpTaskItemData.Get(GetBossID());
        var type = (TaskType)SpTaskFightData.Get(data.BattleID).TaskType.Value;
        fs = FightBuild.Sptask(data.BattleID, data.Page, data.DayCountLimitIndex, type, isBoss: true);
        // The last enemy of the fight counts as the boss; an empty list would throw here.
        BossID = fs.GetSingleEnimy()[^1];
        // The position in Bosses doubles as the BossType value, so the table and the enum must
        // change together. Entry 6005 is found at 0, which gives Dragon, poster 3 and the name
        // Boss002; 6006 is found at 3, which gives lizardBoss.
        int known = Array.FindIndex(Bosses, boss => boss.Entries.Contains(data.Index));
        // An entry outside the table keeps the poster, name and bossType as they were, while the
        // fight and BossID are already set.
        if (known < 0) return;
        bossType = (BossType)known;
        TaskIcon.Sprite = Art.Picture(Posters + Bosses[known].Poster);
        TargetText.Value = Bosses[known].Name;
    }

    /// <summary>
    /// The boss's figure is hung beside Gang, under the same parent, and not inside it. BossID has
    /// to be set by then.
    /// </summary>
    protected override void ShowGang() =>
        Residents.Fitted(BossID, At.Spot(Anchor.BottomRight, 300, 300, x: -250, y: 184)).Node.Parent = Gang.Parent;

    protected override void Enter() => GameController.Instance.SpBossPreBattleFrame(fs, data);

    static Button SkillKey(Sprite? picture, float x) =>
        new Button().On(At.Spot(Anchor.BottomLeft, 140, 140, x: x, y: SkillsUp), new Image { Sprite = picture }, Skin.Click(),
            Skin.Icon("info", At.Spot(Anchor.TopRight, 52, 52, x: -8, y: -8)));
}
