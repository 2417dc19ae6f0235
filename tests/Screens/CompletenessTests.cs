namespace Screens.Tests;

/// <summary>What the tables and enumerations promise is there.</summary>
public sealed class CompletenessTests(Tour tour) : IClassFixture<Tour>
{
    /// <summary>Kinds that only keep their numbers.</summary>
    static readonly EventEnum[] WithoutHandler =
    [
        EventEnum.LOAD_ALL_DATA, EventEnum.NONE, EventEnum.SYNC_CACHE,
        EventEnum.GM_COMMAND, EventEnum.COUNTTASK_STARTINIT, EventEnum.CHANGE_DISPATCHINFO,
    ];

    /// <summary>What is only there to swallow taps.</summary>
    static readonly string[] Mute = ["ZovTouchManager/maskbtn"];

    [Fact]
    public void EveryActionHasItsHandler()
    {
        using var game = Game.Empty();

        Assert.Equal(WithoutHandler, Enum.GetValues<EventEnum>().Except(EventModule.Instance.Handlers.Keys));
    }

    [Fact]
    public void EveryWindowIsOpenOnSomeScreen() => Assert.Equal("", string.Join(", ", FrameData.GetKeys().Except(tour.Windows)));

    [Fact]
    public void ARestartLeavesEveryScreenCleanly() => Assert.Empty(tour.Stumbles);

    [Fact]
    public void WhateverCanBeTappedMakesASound()
    {
        // The sheet of widgets shows them bare, without the kit that gives them their sounds.
        var silent = tour.Silent.Where(key => !Mute.Contains(key.Key) && key.Value != "widgets").ToList();

        Assert.True(silent.Count == 0, string.Join('\n', silent.Select(key => $"{key.Key} is silent on the screen {key.Value}")));
    }
}
