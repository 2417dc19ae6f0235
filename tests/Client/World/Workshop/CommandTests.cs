/*
 * Sends developer commands to a well-advanced saved game and checks their effect after the game
 * has been closed and opened again, so that a value which was never saved, or which keeps the game
 * from starting, fails. A table supplies each command with its text, a way to read the result and
 * the expected value. Two further tests cover who may use the commands: a plain player is refused,
 * and a developer works through the window in the settings.
 */
namespace Client.Tests;

public sealed class CommandTests : IDisposable
{
    /// <summary>
    /// Both values are functions because the table is static and the game's data changes: they run
    /// after the reopening, not when the table is built. Many rows go past a limit and expect the
    /// nearest permitted value, such as level 0 becoming 1 or -5 diamonds becoming 0. Text that is
    /// no number leaves the 86,400 dust alone, and the dust material adds 1,000 to it, giving
    /// 87,400. The gold row compares the number of digits, 24.
    /// </summary>
    static readonly Dictionary<string, (GMCommand Command, string Text, Func<object> Read, Func<object> Expected)> Commands = new()
    {
        ["main level 0"] = (GMCommand.MainLevel, "0", () => DataModule.MainLv, () => 1),
        ["main level beyond the road"] = (GMCommand.MainLevel, "9999", () => DataModule.MainLv, () => FloorFightData.GetNum()),
        ["hero level 0"] = (GMCommand.HeroLevel, "0", () => Heroes.Max(hero => hero.level), () => 1),
        ["hero level 9999"] = (GMCommand.HeroLevel, "9999", () => Heroes.Min(hero => hero.level), () => CreatureLevelData.GetNum()),
        ["too many stars"] = (GMCommand.HeroStar, "99", () => Heroes.All(hero => hero.s == CreatureData.Get(hero.c).MaxStar), () => true),
        ["gear beyond its top"] = (GMCommand.EquipLevel, "60", () => EquipData.All.Count(IsAtTheTop), () => 28),
        ["gold beyond 64 bits"] = (GMCommand.Gold, "123456789012345678901234", () => $"{DataModule.Gold}".Length, () => 24),
        ["negative diamonds"] = (GMCommand.Diamonds, "-5", () => DataModule.Diamond, () => 0),
        ["no number"] = (GMCommand.Dust, "plenty", () => DataModule.Dust, () => 86_400),
        ["the team alone"] = (GMCommand.KeepTeamOnly, "", () => DataModule.HeroCount, () => 4),
        ["an empty bag"] = (GMCommand.EmptyBag, "", () => DataModule.GetItems().Sum(item => item.Value), () => 0),
        ["a thousand screws"] = (GMCommand.Material, "44001", () => DataModule.GetItem(44001), () => 2240),
        ["a thousand spoonfuls of dust"] = (GMCommand.Material, "2001", () => DataModule.Dust, () => 87_400),
        ["a hero for a material"] = (GMCommand.Material, "6001", () => Heroes.All(hero => hero.s <= CreatureData.Get(hero.c).MaxStar), () => true),
        ["everything"] = (GMCommand.Everything, "", () => EquipData.GetKeys().All(id => DataModule.GetEquip(id) > 0), () => true),
        ["no such drop"] = (GMCommand.Drop, "7", () => DataModule.Dust, () => 86_400),
        ["the top of a tower"] =
            (GMCommand.TowerFloor, "9999", () => DataModule.GetSpTaskLv(ConfigInGame.TaskType.Wind_Dust), () => DustFightData2.GetNum()),
    };

    Game game = Game.Home("veteran");

    public static TheoryData<string> Names => [.. Commands.Keys];

    /// <summary>
    /// Evaluated anew at each use, so it reflects the heroes loaded by the latest reopening.
    /// </summary>
    static IEnumerable<RealHeroData> Heroes => DataModule.GetHeroDataDic().Values;

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Names))]
    public void ACommandIsSavedAndLeavesAGameThatStarts(string name)
    {
        var (command, text, read, expected) = Commands[name];
        // Must be set before Send, which otherwise refuses the command.
        SDK_Configs.GM = true;

        GMModule.Send(command, text);
        game.Settle();
        game = game.Reopen();

        Assert.Equal(expected(), read());
    }

    [Fact]
    public void APlayerSeesNoDoorAndTheActionRefusesHim()
    {
        game.Stage.Preferences.SetText("deviceID", "1");
        ZovFrame.ShowFrame(FrameEnum.SetFrame);
        game.Run(1);
        int diamonds = DataModule.Diamond;

        // Goes straight to the action without the button, so hiding the button alone would not
        // pass this test.
        GMModule.Send(GMCommand.Diamonds, "1");

        // The hidden button still exists in the tree, so it is found by name and then checked for
        // being inactive.
        Assert.False(game.Stage.Root.GetBelow<SetFrame>()!.resetBtn.Node.Parent!.Find(nameof(GMBtn))!.Active);
        Assert.Equal(diamonds, DataModule.Diamond);
    }

    [Fact]
    public void ADeveloperPoursGoldFromTheSettingsAndTheNextActionSavesIt()
    {
        SDK_Configs.GM = true;
        ZovFrame.ShowFrame(FrameEnum.SetFrame);
        game.Run(1);
        game.Tap(game.Stage.Root.GetBelow<GMBtn>()!);
        game.Run(1);
        var window = game.Stage.Root.GetBelow<GMFrame>()!;
        // Worked out before any command runs: 3600 * 2 * 2 makes 14,400 seconds of income at the
        // present main level, added to the gold already there.
        var expected = DataModule.Gold + MachineModule.GoldSecond(DataModule.MainLv) * 3600 * 2 * 2;

        Give(GMCommand.MachineCount, "2.5");
        Assert.Equal("2.5", window.machinecount.Value);
        Give(GMCommand.GoldHours, "2");
        // The gold just poured is stored by this next command, so it has to come before the
        // reopening.
        GMModule.Send(GMCommand.Dust, "1");
        game.Settle();
        game = game.Reopen();

        // Income may go on while the test runs, so up to 600 further seconds of it are allowed.
        Assert.InRange(DataModule.Gold, expected, expected + MachineModule.GoldSecond(DataModule.MainLv) * 600);

        void Give(GMCommand command, string text)
        {
            // The enum's value is the index of the button, so the window's buttons must stand in
            // the order of GMCommand. The command is picked first, then the text is typed and
            // sent.
            game.Tap(window.buttons[(int)command]);
            game.Tap(window.input);
            game.Stage.Keyboard.Type(text);
            game.Tap(window.btn);
            game.Settle();
        }
    }

    static bool IsAtTheTop(EquipData piece) => DataModule.GetEquip(piece.EquipID) == piece.MaxLevel;
}
