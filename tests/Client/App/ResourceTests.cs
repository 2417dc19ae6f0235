/*
 * Checks how bundles and their assets are loaded, shared and given back, using small zip bundles
 * shipped in the constructor. Tests load through two loaders that stand for separate holders, or
 * through Read and CacheModule, and then compare contents or Counts. Counts prints the shared
 * table behind both loaders, so an empty string means that nothing is held any more. Loads across
 * frames finish while the game runs, so those tests run it before they look at the result.
 */
using KastFramework;

namespace Client.Tests;

public sealed class ResourceTests : AppTest
{
    readonly ResLoader first = new(), second = new();

    public ResourceTests()
    {
        // The manifest says which bundles a bundle needs: heroes needs hats and cloth, and hats
        // needs cloth too. The asset ares lies in both heroes and cloth with different contents,
        // so a read shows which one was found.
        Ship("Windows", Zip("manifest.json", """{ "heroes": ["hats", "cloth"], "hats": ["cloth"] }"""));
        Ship("heroes", Zip("ares.bytes", "spear"));
        Ship("hats", Zip("cap.bytes", "felt"));
        Ship("cloth", Zip("ares.bytes", "cape"));
    }

    static string Counts => string.Join(' ', ResMgr.Instance.SharedLoadedReses.Values.Select(res => $"{res.Name}:{res.RefCount}"));

    [Fact]
    public void ABundleStaysOpenUntilItsLastHolderLetsGoAndTakesWhatItNeedsWithIt()
    {
        first.LoadSync<byte[]>("heroes", "ares");
        first.LoadSync<byte[]>("heroes", "ares");
        var heroes = second.LoadSync<Bundle>("heroes")!;
        // Loading twice through one loader counts once. The two loaders give heroes:2, while
        // cloth:2 comes from heroes and hats both needing it.
        Assert.Equal("ares:1 heroes:2 hats:1 cloth:2", Counts);

        first.ReleaseAll();
        Assert.Equal("heroes:1 hats:1 cloth:2", Counts);
        Assert.NotEmpty(heroes.Names);

        second.ReleaseAll();
        Assert.Equal("", Counts);
        Assert.Empty(heroes.Names);
    }

    [Fact]
    public void ARecordIsFoundByItsNameAlone()
    {
        Stage.Assets.Add("well", () => new Node("well"));

        Assert.Equal("spear", Read("heroes", "ares"));
        // Asks cloth, whose own ares says "cape", yet gets "spear": the record loaded just before
        // from heroes answers to the same name.
        Assert.Equal("spear", Read("cloth", "ares"));
        Assert.NotNull(CacheModule.Instance.LoadResources<Template>("well"));
        Assert.Null(CacheModule.Instance.LoadResources<Sprite>("well"));
    }

    [Fact]
    public void WhatIsMissingOrBrokenIsNullAndLeavesNothingBehind()
    {
        Ship("torn", [1, 2, 3]);

        Assert.Null(first.LoadSync<byte[]>("nowhere", "a"));
        Assert.Null(first.LoadSync<byte[]>("torn", "b"));
        Assert.Null(first.LoadSync<byte[]>("heroes", "c"));
        first.ReleaseAll();

        Assert.Equal("", Counts);
    }

    [Fact]
    public void ALoadAcrossFramesTellsItsWaitersInOrderAndRefusesASyncLoadMeanwhile()
    {
        string told = "";
        first.LoadAsync<byte[]>("heroes", "ares", bytes => told += $"a{bytes!.Length}");
        second.LoadAsync<byte[]>("heroes", "ares", bytes => told += $"b{bytes!.Length}");

        Assert.Contains("ares", Assert.Throws<InvalidOperationException>(() => Read("heroes", "ares")).Message);
        Assert.Equal("", told);
        game.RunUntil(() => told != "");
        // The asset is loaded by now, so this callback runs inside the call. That is why "c" is
        // there without another frame; the 5s are the bytes of "spear".
        first.LoadAsync<byte[]>("heroes", "ares", _ => told += "c");

        Assert.Equal("a5b5c", told);
        Assert.Equal("spear", Read("heroes", "ares"));
    }

    [Fact]
    public void AnAssetThatWasRefusedWhileItsBundleWasUnderWayLoadsAfterwards()
    {
        first.LoadAsync<Bundle>("heroes", _ => { });
        Assert.Throws<InvalidOperationException>(() => Read("heroes", "ares"));
        game.Run(0.2f);

        Assert.Equal("spear", Read("heroes", "ares"));
    }

    [Theory]
    [InlineData("hats", "cap")]
    [InlineData("heroes", "ares")]
    [InlineData("boots", "boots")]
    public void WhatNeedsItselfFailsEitherWayAndLeavesNothingBehind(string bundle, string asset)
    {
        Ship("Windows", Zip("manifest.json", """{ "heroes": ["hats"], "hats": ["cloth"], "cloth": ["hats"] }"""));
        bool told = false;

        Assert.Throws<InvalidOperationException>(() => first.LoadSync<byte[]>(bundle, asset));
        // The async path reports the same circle by calling back and logging, where the sync path
        // throws.
        first.LoadAsync<byte[]>(bundle, asset, _ => told = true);
        game.Run(0.2f);
        first.ReleaseAll();

        Assert.Equal((true, ""), (told, Counts));
        Assert.Contains(logged, line => line.Contains("needs itself"));
    }

    [Fact]
    public void TheEndOfTheModulesGivesEverythingBackEvenWhatIsUnderWay()
    {
        bool told = false;
        Read("cloth", "ares");
        CacheModule.Instance.LoadBundleAsync("heroes", _ => told = true);

        // Ends the modules while heroes is still loading. Its callback must stay silent even when
        // frames follow, and a later Read must work again from an empty table.
        RootModule.DestroyInstance();
        game.Run(0.2f);

        Assert.Equal("", Counts);
        Assert.False(told);
        Assert.Equal("spear", Read("heroes", "ares"));
    }
}
