/*
 * Checks the start-up check itself, and through it the game's own assets. One test demands that
 * the real assets have no fault; the others plant faults, in a template or in the assets of a
 * window's row, and compare the messages.
 */
namespace Client.Tests;

public sealed class StartUpCheckTests : IDisposable
{
    /// <summary>
    /// Serves two tests: its event "Ring" has no listener, and it is not the "Callback" that an end
    /// clip must have first.
    /// </summary>
    static readonly Clip Calling = new("calling", 1, static (_, _) => { }) { Events = { new(1, "Ring") } };

    /// <summary>
    /// The key is both the name of the case and the end of the message expected. The values are
    /// functions, so that each flaw, even the thrown exception, arises only while the check builds
    /// the template.
    /// </summary>
    static readonly Dictionary<string, Func<Thing>> Flawed = new()
    {
        ["Unfinished.Forgotten is empty"] = () => Template.Make<Unfinished>(),
        ["there is no Sprite at \"Icons/glod\""] = () => Skin.Icon("glod", At.Fill()),
        ["there is no Template at \"Animation/ani_prefabs/nobody\""] = () => Skin.Figure("nobody", At.Top(100)),
        ["there is no motion \"waltz\""] = () => Skin.Figure("rhea", At.Top(100), "waltz"),
        ["there is no text \"ui_bag_titel\""] = () => Skin.Title("ui_bag_titel", 40, At.Fill()),
        ["there is no style \"gothic\""] = () => new TextEx { m_UseStyle = true, m_Style = "gothic" },
        ["there is no sound \"ui_honk\""] = () => new ButtonSound { PressUpEventKey = "ui_honk" },
        ["there is no clip to start with"] = () => new ClipPlayer { Starts = true },
        ["nobody hears \"Ring\" of the clip \"calling\""] = () => new ClipPlayer { Clips = [Calling] },
        ["can't be built: out of glue"] = () => throw new InvalidOperationException("out of glue"),
    };

    readonly Game game = Game.Empty();

    public static TheoryData<string> Kinds => [.. Flawed.Keys];

    Assets Assets => game.Stage.Assets;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheGameHasNoFault()
    {
        var faults = new StartUpCheck(Assets).Faults();
        // The faults are joined into the message, so a failing run lists them all.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void AFaultIsNamedWithItsTemplate(string fault)
    {
        // Sound parts stand beside the flawed one; as a single fault is demanded below, the
        // literals "3 / 10" and "OK" must not be reported as missing texts.
        var template = new Template("Prefabs/flawed", () =>
            new("flawed", Skin.Label("3 / 10", 40, At.Fill()), Skin.Key("OK", Lacquer.Sun, At.Fill()), Flawed[fault]()));

        string named = Assert.Single(new StartUpCheck(Assets).Of(template));

        Assert.StartsWith("Prefabs/flawed: ", named);
        Assert.EndsWith(fault, named);
    }

    [Fact]
    public void ARowIsHeldAgainstItsTemplateAndItsClips()
    {
        var row = FrameData.Get(FrameEnum.EmergencyNoticeFrame);
        // All three assets go, but only two come back, each with a flaw; the start clip stays
        // missing.
        foreach (string path in new[] { row.PrefabPathFile, row.StartAnim, row.EndAnim }) Assets.Remove(path);
        Assets.Add(row.PrefabPathFile, () => new("bare"));
        Assets.Add(row.EndAnim, Calling);

        var faults = new StartUpCheck(Assets).Faults();

        Assert.Contains($"{row.PrefabPathFile}: its root is no window", faults);
        Assert.Contains($"EmergencyNoticeFrame: the clip \"{row.StartAnim}\" is missing", faults);
        Assert.Contains($"EmergencyNoticeFrame: the clip \"{row.EndAnim}\" must have \"Callback\" as its first event", faults);
    }

    sealed class Unfinished : Component
    {
        /// <summary>
        /// Left unset when the template makes the component, which is what the check has to find.
        /// </summary>
        public required Text Forgotten { get; set; }
    }
}
