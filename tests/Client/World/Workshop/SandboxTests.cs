/*
 * Drives the workshop's sandbox and its test loader through the same panels and keys that a person
 * would use. The sandbox tests start a field with given creatures and compare what
 * BattlefieldModule holds with what the panel and the clock show. The loader test goes from login
 * to a key that changes the player's document.
 */
namespace Client.Tests;

public sealed class SandboxTests
{
    static BattlefieldModule Field => BattlefieldModule.Instance;

    [Fact]
    public void CreaturesFightAtTheChosenSpeedUntilAllIsCleared()
    {
        using var game = WorkshopScreens.Sandbox(new(), [0, 1], [2]);
        var panel = game.Stage.Scene.GetBelow<ArtScene_GMFrame>()!;
        Assert.Equal((2, 1), (Field.GetHeroRuntimeIDList().Count, Field.GetEnimy().Count));

        game.Tap(panel.btnRun);
        panel.SliderSpeed.Value = 0.25f;
        game.Frame();
        // The slider's 0.25 stands for a speed of 2.5, and text and clock must agree on it.
        Assert.Equal(("2.500", 2.5f), (panel.txtSliderSpeedShow.Value, game.Stage.Clock.Scale));
        game.RunUntil(() => Field.creatures.Any(creature => creature.runtimeState == RuntimeState.Dead), 120);

        game.Tap(panel.btnDelAll);
        game.Run(1);
        // Clearing also puts the clock back to normal speed, not just the field.
        Assert.Equal((0, 1f), (Field.CreaturesCount(), game.Stage.Clock.Scale));
        Assert.Empty(game.Stage.Scene.AllBelow<Creature>());
    }

    [Fact]
    public void EveryCreatureOfTheListCanTakeTheField()
    {
        using var game = WorkshopScreens.Sandbox(new(), [], []);
        var panel = game.Stage.Scene.GetBelow<ArtScene_GMFrame>()!;

        // The copy keeps the loop independent of changes that the clicks may make to the list.
        foreach (var entry in panel.Content.Children.ToArray())
        {
            entry.Get<Button>()!.Click(game.Stage.Pointer);
            panel.HandleModify();
            Assert.True(Assert.Single(Field.creatures).MaxHP > 0);
            // The field must be empty again before the next round, or Assert.Single would find two
            // creatures.
            panel.DelAll();
        }
    }

    [Fact]
    public void TheLoaderLogsInAndOpensTheTestSceneWhoseFirstKeyReachesTheDocument()
    {
        using var game = Game.Launch();
        game.Stage.Open("test_loader");

        // The keys of the test scene change the player's document, so the login has to be finished
        // before they are tapped.
        game.RunUntil(() => LoginProcessModule.Instance.Finished);

        Assert.NotNull(game.Stage.Scene.GetBelow<TestSprite>()!.image.Sprite);
        foreach (var key in game.Stage.Scene.GetBelow<TestScene>()!.buttons) game.Tap(key);
        game.Settle();
        Assert.Equal(9999, CoreDataModule.Instance.Get("diamond", 0));
    }
}
