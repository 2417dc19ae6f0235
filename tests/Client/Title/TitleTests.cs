/*
 * Follows the camera on its way down from the title in a freshly launched game. One test bounds
 * the change of speed from frame to frame, the other searches pictures taken on the way for
 * undrawn spots and checks that the title adds nothing to the last one.
 */
using SkiaSharp;

namespace Client.Tests;

public sealed class TitleTests
{
    [Fact]
    public void TheCameraStandsStillUntilItGlidesAndNeverJolts()
    {
        using var game = Game.Launch();
        game.RunUntil(() => game.Stage.Scene.GetBelow<LoginScreen>() != null);
        var camera = game.Stage.Camera!.Node;
        var start = camera.WorldPosition;
        var speed = Vector3.Zero;

        for (int frame = 0; frame < 13 * 60; frame++)
        {
            var before = camera.WorldPosition;
            game.Frame();
            // Arguments are evaluated from left to right: the old speed is read before the new one
            // is stored, so this measures the change between two frames.
            Assert.InRange(Vector3.Distance(speed, speed = camera.WorldPosition - before), 0, 0.01f);
        }

        Assert.InRange(start.Y - camera.WorldPosition.Y, 9, 11);
    }

    [Theory]
    [InlineData(400, 900)]
    [InlineData(540, 960)]
    public void NoGapOpensOnTheWayDownAndNothingOfTheTitleIsLeftInView(int width, int height)
    {
        using var game = Game.Launch(new Sitting(Width: width, Height: height));
        game.RunUntil(() => game.Stage.Scene.Name == "scene_new");
        AssertNoGap(game);
        game.Run(0.5f);

        // Stops at the heights 8, 5.7, 3.4, 1.1 and -1.2.
        for (float y = 8; y > -1.5f; y -= 2.3f)
        {
            game.RunUntil(() => game.Stage.Camera!.Node.WorldPosition.Y <= y);
            AssertNoGap(game);
        }

        game.Arrive();
        var title = game.Stage.Scene.GetBelow<LoginScreen>()!.Node;
        using var with = game.Pixels();
        title.Active = false;
        using var without = game.Pixels();
        Assert.Equal(without.Bytes, with.Bytes);
    }

    /// <summary>No picture holds pure black: it shows only where nothing was drawn.</summary>
    static void AssertNoGap(Game game)
    {
        using var pixels = game.Pixels();
        Assert.DoesNotContain(SKColors.Black, pixels.Pixels);
    }
}
