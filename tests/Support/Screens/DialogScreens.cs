/*
 * Opens the tips window in a newly seated game, once plain and once with two buttons that do
 * nothing.
 */
namespace Support;

static class DialogScreens
{
    [Screen("tips")]
    static Game Tips(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowTips("TIPS", "ARENADEFENCETIPS"));

    [Screen("tips-cost")]
    static Game TipsWithCost(Sitting sitting) => Game.Sit(sitting, () => ZovFrame.ShowTips("TIPS", "ARENANOTIMES", new("cancel", () => { }), new("OK", () => { }, [120])));
}
