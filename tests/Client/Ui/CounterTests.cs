/*
 * Checks how the sums on screen count towards a new value. Show hangs a counter and the shared
 * text on one node, Set changes the data and passes it on to the UI, and Watch runs frames and
 * returns the values that appeared. The order matters: show, set, then watch.
 */
namespace Client.Tests;

public sealed class CounterTests : IDisposable
{
    readonly Game game = Game.Start();
    readonly Text text = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A rise may overshoot before it settles, as 100 to 105 shows 107 first, while the fall from
    /// 100 to 3 takes one step.
    /// </summary>
    [Theory]
    [InlineData(100, 160, "149 156 157 158 159 160")]
    [InlineData(100, 105, "107 105")]
    [InlineData(100, 3, "3")]
    [InlineData(0, 110_000, "100000 114371 110000")]
    public void DiamondsCountInOddStepsToTheExactSum(int from, int to, string steps)
    {
        Set(() => DataModule.Diamond = from);
        var counter = Show(new DiamondText());
        Set(() => DataModule.Diamond = to);
        Assert.Equal(steps, Watch(counter));
    }

    /// <summary>
    /// Each step halves what is left, and the eleventh goes to the sum whatever remains: 8,991
    /// jumps by 9 to 9,000.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, "500 750 875 937 968 984 992 996 998 999 1,000")]
    [InlineData(0, 9000, "4,500 6,750 7,875 8,437 8,718 8,859 8,929 8,964 8,982 8,991 9,000")]
    [InlineData(700, 0, "0")]
    public void ASumHalvesItsWayInElevenStepsAtMost(int from, int to, string steps)
    {
        Set(() => DataModule.Dust = from);
        var counter = Show(new GoldText { CapitalType = "DUST" });
        Set(() => DataModule.Dust = to);
        Assert.Equal(steps, Watch(counter));
    }

    [Fact]
    public void GoldBeyondSixtyFourBitsEndsOnItsSum()
    {
        var counter = Show(new GoldText());
        Set(() => DataModule.Gold = BigInteger.Pow(10, 22) * 5);
        // The leading space demands at least one value before the final one, so a jump straight to
        // the sum fails.
        Assert.EndsWith(" 50 ab", Watch(counter));
    }

    [Fact]
    public void ACounterHiddenWhileItCountsGoesOnWhenItIsShown()
    {
        var counter = Show(new DiamondText());
        Set(() => DataModule.Diamond = 900);
        game.Frame();
        counter.Node.Active = false;
        counter.Node.Active = true;
        Assert.EndsWith(" 900", Watch(counter));
    }

    [Fact]
    public void TheGoldButtonOfTheOpeningTellsOfItsTap()
    {
        int heard = 0;
        NoticeTool.RegisterNotice(NoticeEnum.GUILD_GET_GOLD, (_, _) => heard++);
        game.Run(1);
        game.Tap(new Node("gold", At.Centre(100, 100), new Image(), new Button(), new Guid_GetGold()) { Parent = ZovFrameManager.Instance!.GetTransform(9) });
        Assert.Equal(1, heard);
    }

    static void Set(Action write)
    {
        Some.Change(write);
        DataModule.ApplyValueChangedToUI();
    }

    Counter Show(Counter counter)
    {
        _ = new Node("sum", At.Centre(200, 50), text, counter) { Parent = ZovFrameManager.Instance!.Node };
        game.Frame();
        return counter;
    }

    string Watch(Counter counter)
    {
        // The first entry is the value before counting and is skipped in the result. A frame run
        // between Set and Watch would therefore lose a step.
        List<string> shown = [text.Value];
        game.RunUntil(() =>
        {
            // The text is noted before the counter is asked whether it goes on, so the final value
            // is not missed.
            if (text.Value != shown[^1]) shown.Add(text.Value);
            return !counter.IsChanging();
        }, 2);
        return string.Join(' ', shown.Skip(1).Select(value => value.Trim()));
    }
}
