/*
 * Hosts the hero page and the gear page and shows them by tab. Tree builds both hidden; Init then
 * attaches the tab handlers, prepares the pages and only at the end switches one tab on, which
 * shows its page and reports the visit.
 */
namespace ZovGame;

/// <summary>The draw page: heroes behind one tab, gear behind the other.</summary>
[Template("Prefabs/ui/LotteryFrame")]
public sealed class LotteryFrame : ZovFrame
{
    public required Toggle HeroTog, EquipTog;
    public required LotteryHero LotteryHero;
    public required LotteryEquip LotteryEquip;

    /// <summary>
    /// The numbers index tabs.Toggles, so their order must match the labels given to Skin.Tabs.
    /// </summary>
    public enum Tag { hero, equip }

    protected override Node Tree()
    {
        var tabs = Skin.Tabs(At.Top(84, Page.TopBar + 14, 220), "ui_draw_heroes", "ui_draw_belongings");
        HeroTog = tabs.Toggles[(int)Tag.hero];
        EquipTog = tabs.Toggles[(int)Tag.equip];
        HeroTog.IsOn = false;
        LotteryHero = Template.Make<LotteryHero>();
        LotteryEquip = Template.Make<LotteryEquip>();
        LotteryHero.Node.Active = LotteryEquip.Node.Active = false;
        return new(nameof(LotteryFrame), this, At.Fill(), FrameClips.Ground(DrawSkin.Violet),
            FrameClips.Panel(LotteryHero, LotteryEquip, tabs));
    }

    /// <summary>
    /// The tab passed here is read by Init at index 1, not 0; anything but gear there, or nothing,
    /// opens the heroes.
    /// </summary>
    public static void TurnTo(Tag tab) => TurnFrame(FrameEnum.LotteryFrame, [tab]);

    /// <param name="objects">The tab, as a <see cref="Tag"/> or as its number.</param>
    public override void Init(object[] objects)
    {
        LotteryModule.Instance.RefreshFreeDraws();
        Attach(HeroTog, LotteryHero, EventReport.EventEnum.E_LOTTERY_HERO_UI_ENTER);
        Attach(EquipTog, LotteryEquip, EventReport.EventEnum.E_LOTTERY_EQUIP_UI_ENTER);
        // Both pages get their handlers and ids while hidden, before enabling makes them draw.
        LotteryHero.Init();
        LotteryEquip.Init();
        (objects is [_, Tag.equip or (int)Tag.equip, ..] ? EquipTog : HeroTog).IsOn = true;
    }

    static void Attach(Toggle tab, Component page, EventReport.EventEnum entered) => tab.Changed += on =>
    {
        page.Node.Active = on;
        if (on) AnalyticsModule.Instance.ReportEvent(entered, UITools.GetTriggerPath(tab.Node));
    };
}
