/*
 * Lets a Monkey play from fixed seeds, then checks that the player's belongings survive a restart,
 * and that windows which open late can be left while a fight is paused. Snapshots are taken only
 * once the monkey is home, and Owned puts the compared values into one string.
 */
namespace Client.Tests;

/// <summary>Whatever is tapped, nothing throws, nothing is lost or doubled, and the way home stays open.</summary>
public sealed class MonkeyTests
{
    [Theory]
    [InlineData(1, "veteran")]
    [InlineData(2, "new")]
    [InlineData(49, "veteran")]
    [InlineData(162, "new")]
    public void AnEveningWithoutAPlanDoesNoHarm(int seed, string player)
    {
        using var monkey = new Monkey(seed, player) { Lucky = player == "veteran" };

        while (monkey.Taps < 400) monkey.Move();
        monkey.GoHome();
        var before = Owned();
        // Gold is compared apart from the rest: it may grow across the restart by up to one hour's
        // yield, but must not shrink.
        var gold = DataModule.Gold;
        monkey.Reopen();

        Assert.Equal(before, Owned());
        Assert.InRange(DataModule.Gold, gold, gold + MachineModule.Instance.CalculateGroundGoldByHours(1));

        static string Owned() => $"{DataModule.Name} {DataModule.IconPath} {DataModule.AdNum} {DataModule.GetItem(2101)} {DataModule.HeroCount}";
    }

    /// <summary>These open when the server answers, and on a slow line the player may have paused a fight by then.</summary>
    [Fact]
    public void AWindowThatComesLateCanBeLeftWhileTheClockStands()
    {
        using var monkey = new Monkey(seed: 1, "veteran");
        FrameEnum[] late =
        [
            FrameEnum.GetItemsFrame, FrameEnum.HeroNewShowFrame, FrameEnum.HeroBuyShowFrame, FrameEnum.EquipNewShowFrame, FrameEnum.ArenaUpFrame,
            FrameEnum.StarUpReturnFrame, FrameEnum.HeroSkillLvUpFrame, FrameEnum.HeroBreakThroughFrame, FrameEnum.HeroStarUpShowFrame,
            FrameEnum.HeroResonanceShowFrame, FrameEnum.TreeUpGradeSuccessFrame, FrameEnum.TreeUpGradeFailedFrame, FrameEnum.EquipUpgradeNextFrame,
        ];
        monkey.GoHome();
        monkey.Game.SetOut();
        var pause = monkey.Game.Pause();

        // The kinds share one paused fight, so each window must be gone before the next opens, and
        // closing it must leave the pause window usable.
        Assert.All(late, kind =>
        {
            AnyWindow.Show(kind);
            monkey.Walk(() => !ZovFrameManager.Instance!.HaveFrame(kind));
            monkey.Game.Run(1);
            Assert.True(pause.Live);
        });
    }
}
