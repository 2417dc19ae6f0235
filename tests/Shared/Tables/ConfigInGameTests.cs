/*
 * Pins two lists of image names indexed by star, comparing only the final digit in the first.
 */
using ZovGame;

namespace Shared.Tests;

public class ConfigInGameTests
{
    [Fact]
    public void TwoStarsShareALookAndTheTenthHasItsOwn()
    {
        Assert.Equal([5, 5, 1, 1, 2, 2, 3, 3, 4, 4, 6], ConfigInGame.StarIconBGPath.Select(name => name[^1] - '0'));
        Assert.Equal(["herocard_L4_1", "herocard_L2_1", "herocard_L_1", "herocard_L1_1"], ConfigInGame.StarEnemyCardBgPath[7..]);
    }
}
