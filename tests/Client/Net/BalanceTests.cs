namespace Client.Tests;

/// <summary>A short search; <c>./bench deeds</c> goes on where it ends.</summary>
public sealed class BalanceTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void OnABadLineNothingIsPaidTwiceBoughtTwiceLostOrMadeFromNothing(int seed)
    {
        var (seen, fault) = History.Tell(seed, length: 60);

        Assert.True(fault == null, fault);
        Assert.InRange(seen.Values.Sum(), 15, 60);
    }
}
