/*
 * Lets Proofreader read screens in every language and fails with the complaints it returns. One
 * test covers all registered screens, two more cover item tiles and the home of the strongest
 * band, and the last plants faults to prove that they are found.
 */
namespace Screens.Tests;

/// <summary>A project of its own, so that it runs beside the client's tests. Some screens only: --filter "DisplayName~home".</summary>
public sealed class LegibilityTests
{
    public static TheoryData<string> Names => [.. ScreenAttribute.All().Keys];

    [Theory, MemberData(nameof(Names))]
    public void CanBeReadInAllLanguages(string screen)
    {
        var complaints = Proofreader.InAllLanguages(ScreenAttribute.All()[screen]);

        Assert.True(complaints.Count == 0, string.Join('\n', complaints.Select(complaint => $"{screen} {complaint}")));
    }

    [Fact]
    public void EveryHeroAndPieceCanBeReadBelowHisTile()
    {
        int[] all = [.. CreatureData.All.Where(row => row.isHero).Select(row => row.ID), .. EquipData.All.Select(row => row.EquipID)];

        var complaints = Proofreader.InAllLanguages(sitting =>
        {
            var game = Game.Sit(sitting, () => GetItemsFrame.Show([.. all.Select(id => new ItemObj(id, 1))]));
            // The tap and the two seconds come before the game is handed over, so the proofreader
            // reads the window as it stands after them.
            game.Tap(game.Stage.Root.GetBelow<GetItemsFrame>()!.maskbtn);
            game.Run(2);
            return game;
        });

        Assert.Equal([], complaints);
    }

    [Fact]
    public void TheFiguresOfTheStrongestBandCanBeReadAtHome()
    {
        using var game = Game.Home("champion");
        game.RunUntil(MachineModule.Instance.IsEnergy);

        Assert.Equal([], Proofreader.Complaints(game));
    }

    /// <summary>
    /// The planted faults are text that is small by itself, a key without text, an unfilled
    /// placeholder, and a German word too long for a width of 110. Expected is only the beginning
    /// of the complaint, so the size drawn in German stays open.
    /// </summary>
    [Theory]
    [InlineData("ui_max", 24, 900, "en: \"Max\" is drawn at 24.0")]
    [InlineData("ui_no_such_text", 40, 900, "en: \"ui_no_such_text\" shows a key")]
    [InlineData("Floor {0}", 40, 900, "en: \"Floor {0}\" shows a key or a placeholder")]
    [InlineData("ui_hero_reset", 28, 110, "de: \"Zurücksetzen\" is drawn at")]
    public void TheProofreaderFindsAPlantedFault(string key, int size, int width, string expected)
    {
        var complaints = Proofreader.InAllLanguages(sitting => Game.Sit(sitting, () =>
            Skin.Label(key, size, At.Centre(width, 60)).Node.Parent = ZovFrameManager.Instance!.GetTransform(9)));

        Assert.Contains(complaints, complaint => complaint.StartsWith(expected));
    }
}
