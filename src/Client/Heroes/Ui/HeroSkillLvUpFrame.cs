/*
 * Sets a skill at the level the hero has reached beside the same skill one level further, and lets
 * the player take that step. Show hands over the hero, his unsaved levels and the kind of skill;
 * Init works out both sides from them. Only the upgrade button gains and saves here. If it did
 * raise the level, the break-through window follows.
 */
using static ZovGame.HeroModule;

namespace ZovGame;

/// <summary>Offers the level at which a skill gets better. The levels gained on the way there are saved with it, or without it.</summary>
[Template("Prefabs/ui/HeroSkillLvUpFrame")]
public sealed class HeroSkillLvUpFrame : Popup
{
    const float Apart = 220;

    public required Button UpgradeBtn;
    public required Text SkillName1, SkillName2, SkillLvOld, SkillLvNew, DexcText;
    public required Image Icon1, Icon2;
    public required Node Tag1, Tag2;

    int id;

    /// <summary>
    /// The comparison with true makes a missing frame manager count as not asking.
    /// </summary>
    public static bool IsAsking => ZovFrameManager.Instance?.HaveFrame(FrameEnum.HeroSkillLvUpFrame) == true;

    public Button BackBtn => Cross;

    protected override (string, string?)? Quip => ("linnet", "ui_skill_quip");

    protected override Node Tree() => Frame("ui_skill_better",
        new Node("Steps", At.Top(340),
            Skin.Rays(At.Centre(340, 340, x: Apart, y: 80), Lacquer.Sun.Face),
            Side(-Apart, out Icon1, out Tag1, out SkillName1, out SkillLvOld),
            HeroBreakThroughFrame.Arrow(y: 70),
            Side(Apart, out Icon2, out Tag2, out SkillName2, out SkillLvNew)),
        HeroDetailUI.Slate(DexcText = Skin.Words("", 34, At.Top(34, 0, 28), Hues.Cream, align: 0), sides: 50),
        UpgradeBtn = Skin.Key("Lv up", Lacquer.Sun, At.Top(124, 0, 220)));

    protected override void WhenEnabled() => this.Listen(NoticeEnum.UPDATE_HEROS_POWER, () =>
    {
        // The hero can disappear while the question is open, and there is then nothing left to
        // upgrade.
        if (DataModule.GetHeroData(id) == null) Hide();
    });

    /// <param name="pending">The levels that the hero has gained and that are not saved yet.</param>
    public static void Show(int heroId, Xint pending, SkillUpLv kind) =>
        ShowFrame(FrameEnum.HeroSkillLvUpFrame, [heroId, pending, (int)kind]);

    public override void Init(object[] objects)
    {
        // Show passes three values, yet they are read from 1 to 3, because ShowFrame's own entry
        // comes first at 0.
        id = (int)objects[1];
        var kind = (SkillUpLv)(int)objects[3];
        // The hero must still exist when the window opens; a null is not handled here.
        var hero = DataModule.GetHeroData(id)!;
        // The level counts the unsaved gains: a saved level of 18 with 2 pending is compared as
        // 20, against 21 on the other side.
        int group = SkillGroup(hero, kind), level = hero.l + (Xint)objects[2];
        var row = SkillGroupData.Get(group);
        // Below its first threshold a group has no skill yet, and shows the one to come.
        var now = SkillData.Get(IDTools.GetSkillID(group, Math.Max(level, row.LvArray[0])));
        var next = SkillData.Get(IDTools.GetSkillID(group, level + 1));

        SkillName1.Value = now.Name;
        SkillName2.Value = next.Name;
        SkillLvOld.Value = LevelOf(now);
        SkillLvNew.Value = LevelOf(next);
        // Both sides belong to one skill group, so they share its icon.
        Icon1.Sprite = Icon2.Sprite = CacheModule.Instance.LoadResources<Sprite>(row.Icon);
        Tag1.Active = Tag2.Active = kind == SkillUpLv.main;
        DexcText.Value = SkillTools.GetSkillDesc(group, level);
        // Closes first, then gains and saves, and only then reads the hero again. The
        // break-through window appears only if the level has really risen above the one compared:
        // from 20 it needs 21. A hero who is gone, or whose level stayed, brings up nothing.
        UpgradeBtn.Clicked += () =>
        {
            Hide();
            LevelUpModule.Instance.Gain(id);
            LevelUpModule.Instance.Save();
            if (DataModule.GetHeroData(id) is { } grown && grown.l > level) HeroModule.Instance.ShowHeroBreakThroughFrame(grown);
        };
    }

    static string LevelOf(SkillData skill) => string.Format(LocalModule.Local("LV {0}"), (int)skill.LevelNum);

    /// <summary>
    /// Hands its parts back through out parameters, so Tree can fill the fields while it builds.
    /// The sign of x picks the level's color: the new side at 220 is green, the old one at -220
    /// quiet.
    /// </summary>
    static Node Side(float x, out Image icon, out Node tag, out Text name, out Text level) => new("Side", At.Centre(380, 340, x),
        icon = Skin.Picture(null, At.Spot(Anchor.Top, 176, 176, y: -88)),
        tag = Skin.Ribbon("sun", At.Spot(Anchor.Top, 270, 56, y: -200), Skin.Title("ui_skill_special", 28, At.Inset(34, 0, 34, 6))),
        name = Skin.Label("", 36, At.Bottom(52, 50)),
        level = Skin.Label("", 40, At.Bottom(50), x > 0 ? Lacquer.Leaf.Lip : Hues.Quiet));
}
