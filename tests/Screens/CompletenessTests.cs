namespace Screens.Tests;

/// <summary>What the tables and enumerations promise is there.</summary>
public sealed class CompletenessTests
{
    /// <summary>Kinds that only keep their numbers.</summary>
    static readonly EventEnum[] WithoutHandler =
    [
        EventEnum.LOAD_ALL_DATA, EventEnum.NONE, EventEnum.SYNC_CACHE,
        EventEnum.GM_COMMAND, EventEnum.COUNTTASK_STARTINIT, EventEnum.CHANGE_DISPATCHINFO,
    ];

    [Fact]
    public void EveryActionHasItsHandler()
    {
        using var game = Game.Empty();

        Assert.Equal(WithoutHandler, Enum.GetValues<EventEnum>().Except(EventModule.Instance.Handlers.Keys));
    }

    [Fact]
    public void EveryWindowIsOpenOnSomeScreen()
    {
        HashSet<FrameEnum> seen = [];
        foreach (var screen in ScreenAttribute.All().Values)
        {
            using var game = screen(new());
            seen.UnionWith(game.Stage.Root.AllBelow<ZovFrame>().Where(window => window.Live).Select(window => window.FrameEnum));
        }

        Assert.Equal("", string.Join(", ", FrameData.GetKeys().Except(seen)));
    }
}
