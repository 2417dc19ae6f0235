using System.Reflection;
using System.Reflection.Emit;
using System.Security.Cryptography;
using System.Text;
using KastFramework;

namespace Client.Tests;

public sealed class HotUpdateTests : AppTest
{
    static readonly byte[] Old = Zip("sign.bytes", "old"), New = Zip("sign.bytes", "new"), Hats = Zip("cap.bytes", "felt");

    readonly FileWire wire = new() { ["Windows"] = Zip("manifest.json", "{}"), ["town"] = New, ["hats"] = Hats };

    public HotUpdateTests()
    {
        Stage.Web.Wire = wire;
        Settings.Current = Settings.Current with { DownloadBase = "https://example.org", StorePage = "https://example.org/store" };
    }

    static StateData Login => LoginProcessModule.Instance.State;

    string[] Downloads => [.. Directory.GetFiles(Stage.Device.DataFolder + "/AssetBundles").Select(Path.GetFileName).Order(StringComparer.Ordinal)!];

    [Theory]
    [InlineData("")]
    [InlineData("""{ "minver": "1.5.5", "newver": "1.5.5", "9.0.0": 3 }""")]
    public void WithNothingPublishedForThisGameTheStepEndsAtOnce(string document)
    {
        HotUpdateModule.Instance.CheckAndDownload(document);
        Assert.Equal(ProcessState.Done, Login.state);
        Assert.Empty(wire.Asked);
    }

    [Theory]
    [InlineData("<html>")]
    [InlineData("[]")]
    [InlineData("""{ "minver": "1.0" }""")]
    [InlineData("""{ "minver": "soon", "newver": "1.0" }""")]
    [InlineData("""{ "minver": "1.0", "newver": "1.0", "1.5.5": { "Version": 1, "AssetBundleNames": ["town"], "AssetBundleMD5s": [] } }""")]
    public void ADocumentThatMakesNoSenseStopsTheLogin(string document)
    {
        HotUpdateModule.Instance.CheckAndDownload(document);
        game.Frame();
        Assert.Equal((ProcessState.Error, "ErrorVersion"), (Login.state, Login.message));
    }

    [Fact]
    public void OnlyWhatDiffersIsFetchedAndWhatIsNoLongerListedGoes()
    {
        Ship("town", Old);
        Ship("farm", Zip("hen.bytes", "shipped"));
        foreach (var (name, bytes) in new[] { ("hats", Hats), ("town", Old), ("farm", Old) }) Write($"AssetBundles/{name}", bytes);

        Update(Version(("hats", Hats), ("town", New)));

        Assert.Equal(ProcessState.Done, Login.state);
        Assert.Equal(["town", "Windows"], wire.Asked);
        Assert.Equal(["Windows", "hats", "town"], Downloads);
        Assert.Equal(("new", "shipped"), (Read("town", "sign"), Read("farm", "hen")));
    }

    [Fact]
    public void WhenEverythingMatchesNothingIsAskedAndNoFramePasses()
    {
        Write("AssetBundles/town", New);
        HotUpdateModule.Instance.CheckAndDownload(Document(Version(("town", New))));
        Assert.Equal((ProcessState.Done, "new"), (Login.state, Read("town", "sign")));
        Assert.Empty(wire.Asked);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TablesThatWereReadBeforeOrDuringAnUpdateGiveWayToItsOwn(bool before)
    {
        wire["datas"] = Zip("Parameter.bytes", Codec.Write(new Dictionary<int, Parameter> { [16] = new() { Index = 16, Data = -1 } }));
        TableFiles.Shared.Forget();
        try
        {
            if (before) Assert.True(Parameter.Get(16).Data > 0);
            HotUpdateModule.Instance.CheckAndDownload(Document(Version(("datas", wire["datas"]))));
            Assert.True(Parameter.Get(16).Data > 0);
            game.Run(1);

            Assert.Equal((ProcessState.Done, -1), (Login.state, Parameter.Get(16).Data.Value));
        }
        finally
        {
            TableFiles.Shared.Forget();
        }
    }

    [Fact]
    public void ABundleThatWasOpenBeforeAnUpdateGivesWayAndSoDoesTheManifest()
    {
        Ship("town", Old);
        Assert.Equal("old", Read("town", "sign"));
        wire["Windows"] = Zip("manifest.json", """{ "town": ["hats"] }""");

        Update(Version(("town", New), ("Windows", wire["Windows"])));

        Assert.Equal("new", Read("town", "sign"));
        Assert.Equal(["hats"], ResData.Instance.GetDirectDependencies("town"));
    }

    [Fact]
    public void AStalledDownloadShowsHowFarItCameAndGivesUpAfterFiveSeconds()
    {
        wire.Stalls = "town";
        HotUpdateModule.Instance.CheckAndDownload(Document(Version(("hats", Hats), ("town", New))));

        game.Run(4.5f);
        Assert.Equal(("1/3(50%)", ProcessState.Doing), (FakeResServer.Instance.processText, Login.state));
        game.Run(1);
        Assert.Equal(("", ProcessState.Error), (FakeResServer.Instance.processText, Login.state));
    }

    [Theory]
    [InlineData("town", false, "Windows hats")]
    [InlineData("town", true, "Windows hats")]
    [InlineData("Windows", false, "hats town")]
    public void AMissingOrDamagedFileIsNotWrittenStopsTheLoginAndLeavesTheShippedBundlesInForce(string name, bool damaged, string written)
    {
        Ship("town", Old);
        if (damaged) wire[name] = New[..^1];
        else wire.Remove(name);

        Update(Version(("town", New), ("hats", Hats)));

        Assert.Equal((ProcessState.Error, "ErrorHotfix"), (Login.state, Login.message));
        Assert.Equal(written.Split(' '), Downloads);
        Assert.Equal("old", Read("town", "sign"));
    }

    [Fact]
    public void ABundleThatTheDiskRefusesStopsTheLogin()
    {
        Write("AssetBundles/town/in the way", []);
        Update(Version(("town", New)));
        Assert.Equal((ProcessState.Error, "ErrorHotfix"), (Login.state, Login.message));
    }

    [Theory]
    [InlineData("../town")]
    [InlineData("..\\town")]
    [InlineData("..")]
    public void ANameThatLeadsOutOfTheFolderTouchesNothing(string name)
    {
        Write("AssetBundles/hats", Hats);
        string precious = Write("town", Old);

        Update(Version((name, New)));

        Assert.Equal(ProcessState.Error, Login.state);
        Assert.Equal(["Windows"], wire.Asked);
        Assert.Equal(Old, File.ReadAllBytes(precious));
    }

    [Fact]
    public void AGameThatIsTooOldCanOnlyGoToTheStoreOrQuit()
    {
        var (text, store, quit) = Tip(Document(Version(("town", New)), least: "1.6.0"));
        store.action();
        quit.action();
        game.Run(1);

        Assert.Equal(("login_tips_text2", true, ProcessState.Doing), (text, Stage.Device.Quitting, Login.state));
        Assert.Equal(["https://example.org/store"], game.Links);
        Assert.Empty(wire.Asked);
    }

    [Fact]
    public void ANewerGameIsOnlyOfferedAndADoubleClickUpdatesOnce()
    {
        var (text, _, goOn) = Tip(Document(Version(("town", New)), newest: "1.6"));
        Assert.Equal(("login_tips_text1", ProcessState.Doing), (text, Login.state));

        goOn.action();
        goOn.action();
        game.Run(1);

        Assert.Equal(ProcessState.Done, Login.state);
        Assert.Equal(["town", "Windows"], wire.Asked);
    }

    [Theory]
    [InlineData("ours", true)]
    [InlineData("forged", false)]
    [InlineData("altered", false)]
    [InlineData("no key", false)]
    public void OnlyAPatchThatWeSignedRuns(string kind, bool runs)
    {
        using ECDsa ours = ECDsa.Create(ECCurve.NamedCurves.nistP256), theirs = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        if (kind != "no key") Settings.Current = Settings.Current with { PatchPublicKey = Convert.ToBase64String(ours.ExportSubjectPublicKeyInfo()) };
        byte[] code = PatchThatLogs("mended"), signature = (kind == "forged" ? theirs : ours).SignData(code, HashAlgorithmName.SHA256);
        wire["patch"] = Zip("patch.bytes", [.. signature, .. kind == "altered" ? PatchThatLogs("mended", "and robbed") : code]);

        Update(Version(("patch", wire["patch"])));

        Assert.Equal((runs, runs, ProcessState.Done), (logged.Contains("mended"), logged.Contains("patched"), Login.state));
    }

    [Theory]
    [InlineData(true, FullHotUpdateState.Updated, "new")]
    [InlineData(false, FullHotUpdateState.NeverUpdate, "old")]
    public void AFullUpdateSwapsInOnlyAWholeDownload(bool whole, FullHotUpdateState state, string sign)
    {
        HotUpdateStaticConfig.HotUpdateType = HotUpdateType.full;
        Ship("town", Old);
        wire["ResVersion.json"] = Encoding.UTF8.GetBytes(Version(("town", New), ("hats", Hats)).ToJson());
        if (!whole) wire.Remove("hats");
        var updates = FullHotUpdateMgr.Instance;
        var behind = (bool?)null;

        updates.UpdateRes(() => updates.CheckState(() => updates.HasNewVersionRes(answer => behind = answer)));
        game.Run(1);

        Assert.Equal((state, !whole, sign), (updates.State, behind, Read("town", "sign")));
    }

    static ResVersion Version(params (string Name, byte[] Bytes)[] bundles) => new()
    {
        Version = 4,
        AssetBundleNames = [.. bundles.Select(bundle => bundle.Name)],
        AssetBundleMD5s = [.. bundles.Select(bundle => Convert.ToHexString(MD5.HashData(bundle.Bytes)))],
    };

    static string Document(ResVersion version, string least = "1.0", string newest = "1.0") =>
        $$"""{ "minver": "{{least}}", "newver": "{{newest}}", "1.5.5": {{version.ToJson()}} }""";

    void Update(ResVersion version)
    {
        HotUpdateModule.Instance.CheckAndDownload(Document(version));
        game.Run(1);
    }

    /// <summary>The tip that the document leads to, which must wait for the windows.</summary>
    (string Text, ButtonData First, ButtonData Second) Tip(string document)
    {
        object[] asked = [];
        Add<Idle>().Listen(NoticeEnum.FRAME_ADD, objects => asked = objects);
        HotUpdateModule.Instance.CheckAndDownload(document);
        game.Run(1);
        Assert.Empty(asked);
        InterfaceRoot.Tree().Parent = Stage.Scene;
        game.Run(1);
        return ((string)asked[^3], (ButtonData)asked[^2], (ButtonData)asked[^1]);
    }

    static byte[] PatchThatLogs(params string[] lines)
    {
        var assembly = new PersistedAssemblyBuilder(new("Patch"), typeof(object).Assembly);
        var type = assembly.DefineDynamicModule("Patch").DefineType("Patch", TypeAttributes.Public);
        var body = type.DefineMethod("Apply", MethodAttributes.Public | MethodAttributes.Static, typeof(void), []).GetILGenerator();
        foreach (string line in lines)
        {
            body.Emit(OpCodes.Ldstr, line);
            body.Emit(OpCodes.Call, typeof(Log).GetMethod(nameof(Log.Debug))!);
        }
        body.Emit(OpCodes.Ret);
        type.CreateType();
        var file = new MemoryStream();
        assembly.Save(file);
        return file.ToArray();
    }
}
