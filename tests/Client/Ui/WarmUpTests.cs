/*
 * Checks that the warm-up, which draws windows ahead of time, leaves no trace for the player and
 * survives a restart.
 */
namespace Client.Tests;

public sealed class WarmUpTests
{
    /// <summary>Pictures are read in real time, in which the stage's clock covers hours.</summary>
    const float Patience = 30_000;

    [Fact]
    public void ThePlayerNeitherSeesNorHearsTheRehearsalAndNoWindowTakesItForAnOpening()
    {
        // The run without a rehearsal is the measure: any extra picture, sound, page record or
        // changed current id makes the lists differ.
        Assert.Equal(Watch(rehearse: false), Watch(rehearse: true));

        static string[] Watch(bool rehearse)
        {
            using var game = Game.Sit(new(Width: 90, Height: 160));
            ZovFrame.HideAllFrame();
            game.Run(1);
            // With the scene and the root module hidden, only the rehearsal could change the
            // picture.
            game.Stage.Scene.Active = game.Stage.Kept.Find(nameof(RootModule))!.Active = false;
            game.Heard.Clear();
            HashSet<string> pictures = [Convert.ToHexString(game.Picture())];
            var warmUp = rehearse ? WarmUp.Begin(game.Stage, draws: true) : null;
            game.RunUntil(() =>
            {
                pictures.Add(Convert.ToHexString(game.Picture()));
                Assert.Null(game.Stage.Pointer.Hit(game.Stage.Size / 2));
                // Without a warm-up the wait ends at its first check.
                return warmUp?.Done ?? true;
            }, Patience);
            return [.. pictures, .. game.Heard, StorageModule.PageStream, $"{LogicModule.Instance.LogicCurID}"];
        }
    }

    [Fact]
    public void ARestartInTheMiddleOnlyDelaysIt()
    {
        using var game = Game.Home();
        var warmUp = WarmUp.Begin(game.Stage, draws: true);
        // Waits until a plate hangs under the warm-up, so the restart falls in the middle of its
        // work.
        game.RunUntil(() => warmUp.Node.GetBelow<Plate>() != null, Patience);

        RootModule.Restart();
        game.RunUntil(() => warmUp.Done, Patience);

        game.Arrive();
        Assert.False(warmUp.Exists());
    }
}
