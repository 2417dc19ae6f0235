/*
 * Checks the small helpers that the rest of the client leans on: versions, ids, colours, loose
 * dictionaries, receipts, node copies and pools, preferences and downloads. Most tests call one
 * static helper and compare its result. Where a component or a request is involved, the test puts
 * it on the stage and runs the game until it must have acted. Tests on table data pick a fitting
 * row by a condition instead of a fixed id, so they hold when the tables change.
 */
using System.Text;

namespace Client.Tests;

public sealed class ToolsTests : AppTest
{
    /// <summary>
    /// Parts compare as numbers, so 1.9 is older than 1.10, which a comparison as text would turn
    /// round. A version with fewer parts counts as older: 1.5 is expired against 1.5.0, while an
    /// equal one is not.
    /// </summary>
    [Theory]
    [InlineData("1.5", "1.5.0", true)]
    [InlineData("1.5.5", "1.5.5", false)]
    [InlineData("1.9", "1.10", true)]
    public void VersionsCompareNumberByNumber(string mine, string least, bool expired) => Assert.Equal(expired, CommonTools.IsExpired(mine, least));

    [Fact]
    public void TheProgramsFileBearsTheVersionOfTheGame() =>
        Assert.Equal(CommonTools.GetGameVersion(), typeof(CommonTools).Assembly.GetName().Version!.ToString(3));

    /// <summary>
    /// The last piece holds what is left, here two characters. Null gives one empty piece, not an
    /// empty array.
    /// </summary>
    [Theory]
    [InlineData("0123456789", new[] { "0123", "4567", "89" })]
    [InlineData(null, new[] { "" })]
    public void ALongTextIsCutIntoPieces(string? text, string[] pieces) => Assert.Equal(pieces, CommonTools.SplitMaxLength(text, 4));

    [Fact]
    public void TheCallPathEndsWithTheCaller() => Assert.EndsWith($"()->{nameof(TheCallPathEndsWithTheCaller)}()", CommonTools.GetStackTraceModelName());

    [Fact]
    public void TableColorsHaveTheirAlphaFirstAndElementColorsLast()
    {
        Assert.Equal(new(1, 2, 3, 0xff), ColorTools.ToColor("ff010203"));
        // Six digits carry no alpha, and it becomes 0, not opaque.
        Assert.Equal(new(1, 2, 3, 0), ColorTools.ToColor("010203"));
        Assert.Equal(new(1, 2, 3, 4), ConstantColors.HexToColor("0x01020304"));
    }

    /// <summary>
    /// A five-digit id is the creature itself, with star 1. In longer ids the first four digits are
    /// the creature: 301205 gives 3012 and star 5, and 3012109 gives 3012 and star 10.
    /// </summary>
    [Theory]
    [InlineData(30120, 30120, 1)]
    [InlineData(301205, 3012, 5)]
    [InlineData(3012109, 3012, 10)]
    public void ALongIdHoldsCreatureAndStar(int id, int creature, int star) =>
        Assert.Equal((creature, star), (IDTools.GetCreatureIdFromLongID(id, out int found), found));

    [Fact]
    public void AHeroHasTheSkillThatItsLevelUnlockedLast()
    {
        // Needs a group with a second skill, so that there is a level at which the first one gives
        // way to it.
        var group = SkillGroupData.All.First(row => row.IDArray is [_, { Value: > 0 }, ..]);
        int Skill(int level) => IDTools.GetSkillID(group.SkillGroupID, level);

        Assert.Equal(0, Skill(group.LvArray[0] - 1));
        Assert.Equal(group.IDArray[0].Value, Skill(group.LvArray[1] - 1));
        Assert.Equal(group.IDArray[1].Value, Skill(group.LvArray[1]));
        // Ids that are not positive end the list, so the highest level gets the last skill before
        // the first such entry.
        Assert.Equal(group.IDArray.TakeWhile(id => id > 0).Last().Value, Skill(int.MaxValue));
    }

    [Fact]
    public void AThemeIsNamedByItsPositionOrByItsItemId()
    {
        // The third id must occur once in its row; otherwise a wrong position could give the same
        // value and the test would still pass.
        var row = IndexData.All.First(row => row.IDArray.Length > 3 && row.IDArray.Count(id => id == row.IDArray[2]) == 1);
        // Position 2 and the third theme key in ascending order must lead to the same entry.
        int thirdTheme = ThemeData.GetKeys().Order().ElementAt(2);

        Assert.All([2, thirdTheme], theme => Assert.Equal(row.IDArray[2].Value, IDTools.IndexFinal(row.IndexID, theme)));
    }

    [Fact]
    public void GreyReachesEveryImageThatIsSwitchedOn()
    {
        Image shown = new(), hidden = new();
        var plate = new Plate();
        var card = new Node("card", plate, new Node("face", shown), new Node("back", hidden) { Active = false });

        ColorTools.SetGray(card, true);
        // The plate sits on the card itself and turns grey with the image below it. The child that
        // is switched off keeps no look at all.
        Assert.Equal((Look.Grey, Look.Grey, null), (plate.Look, shown.Look, hidden.Look));
        ColorTools.SetGray(card, false);
        Assert.Null(shown.Look);
    }

    [Fact]
    public void APictureOfTheLanguageIsFoundByTheTextOfItsKey()
    {
        var picture = Art.Icon("gold")!;
        var image = new Image();
        // The picture is stored under the English text of the key, not under the key. LocalImage
        // has to go from key to text and from text to asset.
        Stage.Assets.Add(LanguageData.Get("login_quit").english, picture);

        image.On(At.Centre(1, 1), new LocalImage { image = image, filepathkey = "login_quit" }).Node.Parent = Stage.Scene;

        Assert.Equal((picture, picture.NativeSize), (image.Sprite, image.Node.Area!.SizeDelta));
    }

    [Fact]
    public void ABattleSwitchIsOnOnlyAtExactlyOne()
    {
        // Any number can be stored, but 2 does not count as on.
        Stage.Preferences.SetInt("AutoSpSkill", 2);
        ConfigInGame.DoubleSpeed = true;
        Assert.Equal((false, true), (ConfigInGame.AutoSpSkill, ConfigInGame.DoubleSpeed));
    }

    [Fact]
    public void PicksFollowTheirWeights()
    {
        // The weights sum to 4, so index 3 is due 3000 of 4000 picks. The spread is about 27 (the
        // root of 4000 × 0.75 × 0.25), so 150 either way leaves more than five times that. Indexes
        // 0 and 2 have no weight and must not turn up.
        var picks = Enumerable.Range(0, 4000).Select(_ => IDTools.RandPick([0f, 1, 0, 3])).CountBy(index => index).ToDictionary();
        Assert.Equal([1, 3], picks.Keys.Order());
        Assert.InRange(picks[3], 2850, 3150);
    }

    [Fact]
    public void TheOrderIdIsDugOutOfAReceiptAndAnyOtherTextComesBack()
    {
        // Puts the text into one JSON object per key, each stored as a string in the next. The
        // first key ends up innermost, so a receipt is opened from Payload through json to
        // developerPayload twice.
        static string Wrap(string inner, params string[] keys) => keys.Aggregate(inner, (text, key) => new Json { [key] = text }.ToString());
        static string Receipt(string payload) => Wrap(payload, "developerPayload", "developerPayload", "json", "Payload");

        Assert.Equal("A-7", IDTools.TryPraseCpOrderID_receipt(Receipt(Convert.ToBase64String(Encoding.UTF8.GetBytes(Wrap("A-7", "zovgameOrderID"))))));
        // These fail at different depths: broken JSON, an array, a Payload without the next key,
        // and innermost text that is not Base64. In all four the input comes back unchanged.
        Assert.All(["{", "[]", Wrap("{}", "Payload"), Receipt("!")], text => Assert.Equal(text, IDTools.TryPraseCpOrderID_receipt(text)));
    }

    [Fact]
    public void LooseDataConvertsAndMissingKeysAreEmpty()
    {
        var loose = new Dictionary<string, object?> { ["count"] = "12", ["list"] = new List<object?> { 1.0, "2" } };

        Assert.Equal((12, 0, ""), (loose.Int("count"), loose.Int("none"), loose.String("none")));
        Assert.Equal([1, 2], loose.IL("list"));
        // The value is there but is no list, and gives an empty one.
        Assert.Empty(loose.DL("count"));
    }

    [Fact]
    public void LooseDataFillsTheFieldsOfItsNamesAndComesBackFromProperties()
    {
        // Values are converted to the type of the field: "12" to a number, 3.5 to text. A key
        // without a field is passed over.
        var made = new { typeID = "12", Name = 3.5, stranger = 1 }.AsDictionary().ToObject<ItemData>();

        Assert.Equal((12, "3.5"), (made.typeID, made.Name));
        // Text that is no number throws here and does not become 0, unlike a missing key read with
        // Int.
        Assert.Throws<FormatException>(() => new { typeID = "twelve" }.AsDictionary().ToObject<ItemData>());
    }

    [Fact]
    public void ADigestIsInLowerCaseForTheBridgeAndInUpperCaseForBundles()
    {
        const string abc = "900150983cd24fb0d6963f7d28e17f72";
        Assert.Equal(abc, ZovExtern.GetMD5Hash([.. "abc"u8]));
        Assert.Equal(abc.ToUpperInvariant(), KastFramework.FileMD5Tools.MD5Stream(new MemoryStream([.. "abc"u8])));
    }

    [Fact]
    public void ACopyStandsInItsParentAsTheTemplateStandsInItsOwnAndTakesTheParentsLayer()
    {
        var shelf = new Node("shelf") { Parent = Stage.Scene, Position = new(10, 0, 0), Layer = Layers.Bullet };
        var template = new Node("jar") { Parent = Stage.Scene, Position = new(3, 4, 0), Scale = new(2) };

        var copy = ObjTools.CopyObject(shelf, template);

        Assert.Equal((shelf, template.Position, template.Scale, shelf.Layer), (copy.Parent, copy.Position, copy.Scale, copy.Layer));
    }

    [Fact]
    public void ThePoolHandsOutTheOldestLivingNodeAtItsNewParentsOrigin()
    {
        // The prefab stands away from the origin, so the zero position asserted below must come
        // from the pool.
        Stage.Assets.Add("arrow", () => new Node("arrow") { Position = new(3, 4, 0) });
        var quiver = Add<Idle>().Node;
        // All three are made before any is given back; otherwise the pool could hand out the same
        // node again.
        Node[] arrows = [.. Enumerable.Range(0, 3).Select(_ => ObjTools.CreateFightObject(null, "arrow")!)];
        foreach (var arrow in arrows) ObjTools.RecycleFightGoToPool("arrow", arrow);
        arrows[0].Scale = new(2);
        arrows[1].DestroyNow();

        Assert.Same(arrows[0], ObjTools.CreateFightObject(quiver, "arrow"));
        Assert.Equal((quiver, Vector3.Zero, Vector3.One), (arrows[0].Parent, arrows[0].Position, arrows[0].Scale));
        // arrows[0] is out and arrows[1] is destroyed. The next request gives a node that is none
        // of the three.
        Assert.DoesNotContain(ObjTools.CreateFightObject(quiver, "arrow"), arrows);
        Assert.Null(ObjTools.CreateFightObject(quiver, "bolt"));
        Assert.Contains("未发现Prefabbolt", logged);
    }

    [Fact]
    public void ClearingAParentSkipsNoChild()
    {
        // Removing children while walking them by index would jump over the neighbour of each
        // removed one. The frame is needed because nodes are destroyed at its end, not in the
        // call.
        Node[] children = [new("a"), new("b"), new("c")];
        ObjTools.ClearChild(new("list", children) { Parent = Stage.Scene });
        game.Frame();
        Assert.All(children, child => Assert.False(child.Exists()));
    }

    /// <summary>
    /// The label adds the first part of the host name. Numeric addresses add nothing, but 4friends
    /// is a name although it begins with a digit. A host without a dot, as localhost, adds the
    /// whole URL.
    /// </summary>
    [Theory]
    [InlineData("", "v1.5.5")]
    [InlineData("https://api.example.org/game/", "v1.5.5api")]
    [InlineData("http://127.0.0.1:50123/", "v1.5.5")]
    [InlineData("http://192.168.0.5:8640/", "v1.5.5")]
    [InlineData("http://4friends.example.org/", "v1.5.54friends")]
    [InlineData("http://localhost:8640/", "v1.5.5http://localhost:8640/")]
    public void TheVersionLabelNamesTheServerAfterFiveSeconds(string server, string label)
    {
        var text = new Text().On(At.Fill(), new VersionText());
        text.Node.Parent = Stage.Scene;
        ServerModule.Instance.URL = server;

        game.Run(4.9f);
        Assert.Equal("", text.Value);
        game.Run(0.2f);
        Assert.Equal(label, text.Value);
    }

    [Theory]
    [InlineData("news", true, "hello")]
    [InlineData("gone", false, "httperror|HTTP 404 NotFound|404|https://example.org/gone")]
    [InlineData("slow", false, "networkerror|Request timed out|0|https://example.org/slow")]
    public void AFetchedTextSaysHowItWent(string name, bool ok, string text)
    {
        Stage.Web.Wire = new FileWire { Stalls = "slow", ["news"] = [.. "hello"u8] };
        (bool, string)? got = null;
        Add<Idle>().Run(NetTools.GetRemoteContent($"https://example.org/{name}", (fine, said) => got = (fine, said)));
        // Long enough for the stalled request to give up. A failure is told as kind, message,
        // status and URL, with status 0 where no answer came.
        game.Run(31);
        Assert.Equal((ok, text), got);
    }

    [Fact]
    public void ADownloadMakesItsFolderAndAFailedOneKeepsTheOldFile()
    {
        Stage.Web.Wire = new FileWire { ["map"] = [7] };
        // The folders maps/new do not exist yet. Both downloads aim at this one file, so the
        // failed second must leave the 7 written by the first.
        var file = Stage.Device.DataFolder + "/maps/new/map";
        var ends = "";
        foreach (string name in (string[])["map", "gone"])
            WexelServerModule.Instance.DownloadBundle($"https://example.org/{name}", file, () => ends += "done ", () => ends += "failed");
        game.Run(0.1f);

        Assert.Equal("done failed", ends);
        Assert.Equal([7], File.ReadAllBytes(file));
    }
}
