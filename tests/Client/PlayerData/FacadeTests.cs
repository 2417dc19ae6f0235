/*
 * Checks the static properties and methods through which the rest of the game reads and writes the
 * player's document. Most tests set values through them, or put raw entries in with Core, and then
 * compare what is read back with the stored keys, the open requests or the red points. Several
 * show that a read repairs or limits a bad value without writing the repair.
 */
using System.Reflection;
using TaskType = ZovGame.ConfigInGame.TaskType;

namespace Client.Tests;

public sealed class FacadeTests : DocumentTest
{
    [Fact]
    public void EveryReadWorksBeforeThereIsADocumentAndWritesNothing()
    {
        // Throws the modules away, so each read below has to cope without a loaded document.
        RootModule.DestroyInstance();
        var reads = typeof(DataModule).Assembly.GetExportedTypes()
            .Where(type => type.Name.StartsWith("Saved") || type == typeof(DataModule))
            .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static))
            .Where(method => method.ReturnType != typeof(void))
            .ToList();
        // Guards the search itself: a filter that found no property getters would make the loop
        // below pass for nothing.
        Assert.Contains(reads, read => read.Name == "get_GoldTime");

        // Reflection turns a null argument into the default of a value type, so one array of nulls
        // fits every signature. A read that throws fails the test.
        foreach (var read in reads) read.Invoke(null, new object?[read.GetParameters().Length]);
        Red("");

        Assert.Empty(Core.DirtyKeys);
    }

    [Fact]
    public void GoldIsExactAtAnySizeAndWritingItTakesInWhatTheMachineMade()
    {
        var heard = Hear(NoticeEnum.GOLD);
        // This is larger than a decimal can hold, and a double would lose the added 250.
        var fortune = BigInteger.Pow(10, 29);
        DataModule.GoldCache = 250;
        Assert.Single(heard);
        Assert.Empty(Core.DirtyKeys);

        // The read side of += already includes the 250 in the cache, so the write must empty the
        // cache or they would count twice.
        DataModule.Gold += fortune;

        Assert.Equal((fortune + 250, $"{fortune + 250}"), (DataModule.Gold, Core.Get(DataModule.Key_Gold, "")));
    }

    /// <summary>
    /// The stored value is a day number, and the comparison includes that day: 0 days left still
    /// skips, -1 does not.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void TheTimeWithoutAdvertisementsIncludesItsLastDay(int daysLeft, bool skips)
    {
        DataModule.SkipAdTime = TimeModule.Instance.Days + daysLeft;
        Assert.Equal(skips, DataModule.SkipAd());
    }

    [Fact]
    public void TheMainLevelAndTheSpinsStopAtTheEndsOfTheirTables()
    {
        // Both setters cut 10000 down to the last entry of their tables, and there the next level
        // equals the current one.
        DataModule.MainLv = DataModule.LuckyDrawTimes = 10000;
        Assert.Equal((FloorFightData.GetNum(), FloorFightData.GetNum()), (DataModule.MainLv, DataModule.NextMainLv));
        Assert.Equal(LuckyDrawAccumulation.Get(1).Frequency[^1].Value, DataModule.LuckyDrawTimes);
    }

    [Fact]
    public void ASavedLevelThatTheTableHasLostStopsNoUpload()
    {
        // Goes round the setter, which would have limited the level, to leave a value without a
        // row in the document.
        Core.Set(DataModule.Key_mainlv, FloorFightData.GetNum() + 1);
        Actions.SyncData();
        Assert.Single(OpenRequests);
    }

    [Fact]
    public void ANameGoesToTheServerAtOnceAndAnUnknownFaceReadsAsTheFirstHero()
    {
        Core.SetRoot("""{"SiconPath":"Images/gone"}""");
        DataModule.Name = "Pip";

        // Only the name is uploaded: the replacement for the unknown picture is made on reading
        // and never stored.
        Assert.Equal("""{"SplayerName":"Pip"}""", Upload);
        Assert.Equal(CreatureData.Get(6001).BigIconPath, DataModule.IconPath);
    }

    [Fact]
    public void AnItemIsNewOnlyTheFirstTime()
    {
        DataModule.SetItem(44001, 3);
        DataModule.SetItem(44002, 1);
        // Using up the item removes it from the list but not from the count of new ones. 44003 was
        // never owned, so setting it to 0 does not use up its first time.
        DataModule.SetItem(44002, 0);
        DataModule.SetItem(44003, 0);
        Assert.Equal(("44001x3", 2), (Listed(DataModule.GetItems()), DataModule.GetItemNewCount()));

        DataModule.ClearItemState();
        DataModule.SetItem(44002, 2);
        DataModule.SetItem(44003, 2);
        Assert.Equal((false, true), (DataModule.GetItemIsNew(44002), DataModule.GetItemIsNew(44003)));
    }

    [Fact]
    public void AHeroWhoIsGoneLeavesAnEmptySlotInEveryTeamButNothingIsRewritten()
    {
        var stays = Some.Hero(6002, level: 10, resonating: true);
        var goes = Some.Hero();
        Some.Team(null, stays, goes);
        Core.Set<List<int>>(DataModule.Key_FireTeam, [goes.id, 0, 0, stays.id]);
        DataModule.SetResonanceLevel(60);

        DataModule.Clear(DataModule.HeroDataStr(goes.id));

        Assert.Equal([0, 6002, 0, 0], DataModule.GetTeamCIDs());
        Assert.Equal([0, 0, 0, stays.id], DataModule.GetTowerTeamList(GameController.TowerAttribute.fire));
        // The remaining hero borrows the resonance level, so he counts as 60 and not as his own
        // 10.
        Assert.Equal(60, DataModule.GetTeamListLvSum());
        // The stored team still names the lost hero; the 0 in his slot comes from the read.
        Assert.Equal(goes.id, Core.Get("OTeam/2", 0));
    }

    [Fact]
    public void ATowerLevelReadsBackOnlyWhenTheServerHasToldIt()
    {
        DataModule.MainLv = SpTaskUIData.Get(8).UnlockLevel;
        DataModule.SetResonanceLevel(60);
        Some.Team(Some.Hero(6002, level: 10, resonating: true), null, Some.Hero(6003, level: 4));

        DataModule.SetSpTaskLv(TaskType.Fire_Dust, 7);
        // The server gets the heroes' own levels, 10 and not the borrowed 60, and the empty slot
        // is left out.
        Assert.Equal("Fire [6002,6003] [10,4]", $"{Request["tower"]!.Text} {Request["hero_id"]} {Request["hero_lv"]}");
        Answer();
        // An accepted upload does not make the 7 readable; it appears only with the scores in the
        // next answer.
        Assert.Equal(0, DataModule.GetSpTaskLv(TaskType.Fire_Dust));

        Answer(new Json { ["result"] = 1, ["score_fire"] = 7, ["score_normal"] = 2 });
        Assert.Equal((7, 2), (DataModule.GetSpTaskLv(TaskType.Fire_Dust), DataModule.GetSpTaskLv(TaskType.Task_Dust)));
    }

    [Fact]
    public void TowerScoresAreNotAskedForBeforeTheTowersOpen()
    {
        DataModule.GetAllTaskLv();
        Assert.Empty(OpenRequests);
    }

    [Fact]
    public void OnlyErrandSlotsInState0AreIdle()
    {
        // Only the first entry counts. The second is in state 1, and an empty or too short entry
        // is passed over without an error.
        DataModule.DispatchList = ["5-0-0-0", "6-1700-1-2/3", "", "7-0"];
        Assert.Equal(1, DataModule.GetDispatchIdleCount());
    }

    /// <summary>
    /// C is the count and L marks the rewards already taken. Task 2 pays at 5 and at 15, so with
    /// the first one taken 14 shows nothing and 15 shows the point.
    /// </summary>
    [Theory]
    [InlineData(1, 9, new[] { 0 }, 0)]
    [InlineData(1, 10, new[] { 0 }, 1)]
    [InlineData(1, 10, new[] { 1 }, 0)]
    [InlineData(2, 5, new[] { 0, 0 }, 1)]
    [InlineData(2, 14, new[] { 1, 0 }, 0)]
    [InlineData(2, 15, new[] { 1, 0 }, 1)]
    [InlineData(3, 90, new[] { 0 }, 1)]
    public void TheDrawPointShowsWhileACountedRewardIsDue(int task, int count, int[] claimed, int point)
    {
        DataModule.RefreshKeyTeamList();
        DataModule.SetRealCountTask(task, new() { ID = task, C = count, L = claimed });
        Assert.Equal(point, Red("bottom.lottery"));
    }

    [Fact]
    public void TheBagPointCountsNewItemsUntilThereIsABox()
    {
        DataModule.RefreshKeyTeamList();
        Some.Items(44001, 1);
        Some.Items(44002, 1);
        Assert.Equal(2, Red("rightlist.bag"));

        Some.Items(2101, 1);
        // The two items are no longer new, so the 1 that remains comes from the box.
        DataModule.ClearItemState();
        Assert.Equal(1, Red("rightlist.bag"));
    }
}
