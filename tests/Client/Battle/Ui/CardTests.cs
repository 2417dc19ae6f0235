/*
 * Checks single widgets of the battle interface without a fight: a hero card, a skill row and a
 * name flag. Each is made on its own and hung into a window layer by Shown, then filled through
 * Init or a notice and read back.
 */
namespace Client.Tests;

public sealed class CardTests : IDisposable
{
    readonly Game game = Game.Home();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ACardThatIsUsedAgainKeepsNothingOfItsLastHero()
    {
        var legend = Some.Hero(CreatureData.All.First(row => row.isHero && row.Rare == 2).ID, level: 0, star: 0, resonating: true);
        var plain = Some.Hero(CreatureData.All.First(row => row.isHero && row.Rare == 0).ID, level: 12, star: 5);
        Some.Team(legend);
        var card = Shown(HeroItem.Make());
        card.Init(legend, showFightStatus: true);
        // Makes sure that the legend has switched these parts on; otherwise their absence after
        // the second Init would prove nothing.
        Assert.True(card.FightStatus.Active && card.BgOutline.Active && !card.StarUI.Live);

        card.Init(plain, showFightStatus: true);

        Assert.False(card.FightStatus.Active || card.BgOutline.Active || card.LegendStaffs[0].Active);
        Assert.True(card.ProIcon.Active && card.StarUI.Live && card.LvText.Live);
        Assert.Equal(("Lv.12", Color.White), (card.LvText.Value, card.LvText.Color));
    }

    /// <summary>
    /// The bar runs from the step reached to the next: level 25 lies between 10 and 30, so (25 -
    /// 10) / (30 - 10) = 0.75. Below the first step it is full, and past the last the words stop at
    /// 70/70.
    /// </summary>
    [Theory]
    [InlineData(5, "5/10", 1f)]
    [InlineData(10, "10/30", 0f)]
    [InlineData(25, "25/30", 0.75f)]
    [InlineData(99, "70/70", 1f)]
    public void ASkillRowShowsTheWayToItsNextStep(int level, string words, float filled)
    {
        var group = SkillGroupData.All.First(row => row.IDArray.Length >= 4);
        Planted.Row(group, row => row.LvArray = [10, 30, 70, 0]);
        // Without a fourth skill the row has only three steps, so 70 is the last.
        Planted.Row(group, row => row.IDArray = [.. row.IDArray[..3], 0]);
        var row = Shown(SkillDetailItem.Make(At.Centre(800, 130)));

        row.Init(group.SkillGroupID, level);

        Assert.Equal((words, filled), (row.BarPercent.Value, row.Bar.Filled));
    }

    [Fact]
    public void AFlagKeepsTheFirstNameThatItHears()
    {
        var flag = Shown(new Text().On(At.Centre(200, 50), new SkillFlagNameListener()));
        NoticeTool.Broadcast(NoticeEnum.SKILLFLAG_NAME, "first");
        NoticeTool.Broadcast(NoticeEnum.SKILLFLAG_NAME, "second");
        Assert.Equal("first", flag.Value);
    }

    /// <summary>
    /// Gives the widget a parent on the stage, so that parts can count as live.
    /// </summary>
    static T Shown<T>(T widget) where T : Component
    {
        widget.Node.Parent = ZovFrameManager.Instance!.GetTransform(9);
        return widget;
    }
}
