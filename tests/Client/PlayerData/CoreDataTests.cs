namespace Client.Tests;

public sealed class CoreDataTests : DocumentTest
{
    [Fact]
    public void EveryKindOfValueSurvivesAnUploadAndALoad()
    {
        // The values are chosen for what a conversion may lose: digits of a long, the kind of a
        // whole double, a fraction, and quotes and backslashes in a text.
        Core.Set("Idust", -12);
        Core.Set("Lticks", 639348336000000001);
        Core.Set("Lsmall", 3L);
        Core.Set("Dwhole", 120.0);
        Core.Set("Dthird", 1f / 3);
        Core.Set("Bshown", true);
        Core.Set("Sname", "\"[1]\" \\ 金");
        Core.Set<List<string>>("Oslots", ["", ""]);
        var before = Core.ServerText;

        Actions.SyncData();
        // Loads exactly what was sent, so a value written in a form that the loader does not take
        // fails here.
        Core.SetRoot(Upload);

        Assert.Equal(before, Core.ServerText);
        Assert.Equal(1f / 3, Core.Get("Dthird", 0f));
    }

    [Fact]
    public void AProtectedValueIsStoredAsThePlainOneAndLoadsAgain()
    {
        Core.Set<Xint>("Icount", 7);
        Core.Set<Xfloat>("Dshare", 2);
        Core.Set<Xbool>("Bshown", true);
        Core.Set<Xint[]>("Oids", [1, 2]);

        Actions.SyncData();
        Core.SetRoot(Upload);

        Assert.Equal((7, 2.0, true), (Core.Get("Icount", 0), Core.Get("Dshare", 0.0), Core.Get("Bshown", false)));
        // Written as protected numbers and read as plain ones, which works only if the stored text
        // is the same for both.
        Assert.Equal([1, 2], Core.Get<List<int>>("Oids", []));
        Assert.Equal(7, Core.Get<Xint>("Icount", 0).Value);
    }

    [Fact]
    public void AnUploadHoldsEachChangedTopLevelKeyOnceWithItsLatestText()
    {
        Core.SetRoot("""{"OTeam":"[1,0,0,0]","Ikept":"1","OD_h_2":"{}"}""");
        Core.Set("Idust", 1);
        Core.Set("OTeam/2", 7);
        Core.Set("Idust", 2);
        Core.Set("Iexpcache", 5, isserver: false);
        Core.Clear("OD_h_2");

        Actions.SyncData();

        // A change inside OTeam sends the whole list, a cleared key goes out as an empty text, and
        // the device's own Iexpcache stays out. Idust keeps its first place but has its second
        // value.
        Assert.Equal("""{"Idust":"2","OTeam":"[1,0,7,0]","OD_h_2":""}""", Upload);
        Assert.Empty(Core.DirtyKeys);
    }

    [Fact]
    public void AClearedKeyStaysCleanedAfterALoadAndIsNotListed()
    {
        Core.SetRoot("""{"IItem5":"3","IItem7":"","IStateItem5":"1","OD_h_1":"","Xodd":"kept"}""");

        // Item 7 is empty and therefore not listed, and IStateItem5 does not begin with the
        // prefix.
        Assert.Equal(new() { ["5"] = 3 }, Core.GetAll<int>("IItem"));
        // A key counts as cleaned only if it is there and empty; a missing one does not.
        Assert.Equal([true, true, false, false], ((string[])["IItem7", "OD_h_1", "IItem5", "Imissing"]).Select(key => Core.IsCleaned(key)));
        Assert.Equal("kept", Core.Get("Xodd", ""));
        Assert.Contains("未解析Xodd", Logged);
    }

    /// <summary>
    /// The bad values are a word, a number above the 2147483647 of an int, a list cut short and a
    /// NaN. The last row is no object at all.
    /// </summary>
    [Theory]
    [InlineData("""{"Idust":"9","Imainlv":"twelve"}""")]
    [InlineData("""{"Idust":"9","Imainlv":"3000000000"}""")]
    [InlineData("""{"Idust":"9","OTeam":"[1,"}""")]
    [InlineData("""{"Idust":"9","Dtime":"NaN"}""")]
    [InlineData("[1]")]
    public void ADocumentWithOneBadValueReplacesNothing(string broken)
    {
        Core.SetRoot("""{"Idust":"4"}""");
        DataModule.GoldCache = 7;

        Assert.Throws<FormatException>(() => Core.SetRoot(broken));

        // Neither the readable Idust of 9 nor a reset of the gold cache may remain from a load
        // that failed.
        Assert.Equal((4, 7, true), (DataModule.Dust, (int)DataModule.Gold, Core.Verify()));
    }

    [Fact]
    public void AValueFromTheServerIsAKnownStateThatIsNotSentBack()
    {
        DataModule.GoldCache = 7;
        Core.SetSingleData("IReplenishStoreID", "16");

        // Unlike a failed load, a value taken from the server drops the 7 of unsaved gold, so the
        // gold reads 0.
        Assert.Equal((16, 0, true), (Core.Get("IReplenishStoreID", 0), (int)DataModule.Gold, Core.Verify()));
        Assert.Empty(Core.DirtyKeys);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(-14)]
    [InlineData(-5)]
    [InlineData(-100)]
    public void TheKeysOfARefusedUploadGoOutAgainWithTheNext(int result)
    {
        Core.Set("Idust", 1);
        Core.Set("Iegg", 1);
        Actions.SyncData();
        // Changed while the first upload is still unanswered. Iegg is then both in that upload and
        // changed again.
        Core.Set("Ibattery", 1);
        Core.Set("Iegg", 2);

        Answer(result);
        Actions.SyncData();
        // Idust comes back from the refused upload, and Iegg appears once, with the later 2 and
        // not the refused 1.
        Assert.Equal("""{"Idust":"1","Ibattery":"1","Iegg":"2"}""", Upload);

        Answer();
        Assert.Empty(Core.DirtyKeys);
    }

    [Fact]
    public void AChangedKeyThatAReloadTookAwayIsNotSent()
    {
        DataModule.Gold = 5;
        DataModule.Dust = 5;
        Core.SetRoot("""{"Idust":"1"}""");

        Actions.SyncData();

        // The new document has no gold, so that key is dropped. Idust is still sent, but with the
        // 1 that was loaded and not the earlier 5.
        Assert.Equal("""{"Idust":"1"}""", Upload);
    }
}
