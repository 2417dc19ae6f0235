/*
 * Holds the two debug windows and two small components for the key that opens the first.
 * CommandFrame gives both windows the input line and the machine count, and leaves to each what
 * Confirm sends. GMFrame shows a key for each command: Choose either acts at once or asks for a
 * value, which Confirm then sends through GMModule. GMExFrame sends its index and the typed text
 * as a GM_COMMAND event. The index field ties these steps together, so it must name the command
 * before Confirm runs.
 */
using System.Globalization;

namespace ZovGame;

/// <summary>What both debug windows have: a line to type in with its key, and the number of machines.</summary>
public abstract class CommandFrame : Popup
{
    public required Button btn;
    public required InputFieldEx input;
    public required Node bottom;
    public required Text machinecount;
    /// <summary>
    /// Number of the current command. In GMFrame it is also the position in buttons and Entries; it
    /// starts at 0, the drop.
    /// </summary>
    public int index;

    public Button cancel => Cross;

    protected override (string, string?)? Quip => ("bolt", null);

    /// <summary>
    /// GMModule broadcasts this notice when the count changes, so an open window redraws the
    /// number.
    /// </summary>
    protected override void WhenEnabled() => this.Listen(NoticeEnum.GM_UPDATE_MACHINE_COUNT, ShowMachines);

    public override void Init(object[] objects)
    {
        Log.Debug("初始化");
        // The input line stays hidden until a command needs it; GMFrame shows it in AskForValue.
        bottom.Active = false;
        btn.Clicked += Confirm;
        // The Enter key does the same as the OK key.
        input.Entered += Confirm;
        ShowMachines();
    }

    protected abstract void Confirm();

    /// <summary>
    /// Also fills machinecount, as Bottom fills bottom, input and btn. A subclass's Tree must call
    /// both, because Init uses all four.
    /// </summary>
    protected Node Machines() => Skin.Amount("settings", machinecount = Skin.Label("", 40, At.Centre(160, 60), align: 0), At.Top(60));

    protected Node Bottom() => new("Line", At.Top(110, 0, 52), bottom = new("bottom", At.Fill(),
        input = Skin.Field("", At.Inset(right: 230)),
        btn = Skin.Key("OK", Lacquer.Sun, At.Right(210))));

    void ShowMachines() => machinecount.Value = GMModule.Instance.MachineCount.ToString(CultureInfo.InvariantCulture);
}

/// <summary>The developers' commands. Its words are not translated.</summary>
[Template("Prefabs/ui/GMFrame")]
public sealed class GMFrame : CommandFrame
{
    const int NewStartStep = 886;

    /// <summary>In the order of <see cref="GMCommand"/>. An entry with a hint asks for a value.</summary>
    static readonly (string Label, string? Hint)[] Entries =
    [
        ("Grant a drop", "请输入掉落ID......"),
        ("All heroes, all gear", null),
        ("Machine count", "请输入倍数......"),
        ("Cool the machine", null),
        ("Hours of gold", "请输入小时数......"),
        ("Device id, quit", "请输入设备号......"),
        ("Hero levels", "请输入等级......"),
        ("Hero stars", "请输入星级......"),
        ("Main level", "请输入关卡......"),
        ("Gear levels", "输入等级......"),
        ("Frame rate flag", null),
        ("Keep the team only", null),
        ("Set diamonds", "请输入钻石......"),
        ("Set gold", "请输入金币......"),
        ("Empty the bag", null),
        ("Clear resonance", null),
        ("Set dust", "请输入粉尘......"),
        ("Restart the guide", null),
        ("Do nothing", null),
        ("Tower floors", "请输入层数......"),
        ("1000 of a material", "输入材料ID......"),
        ("Server error", "测试错误码返回......"),
    ];

    public required Button[] buttons;
    public required Scroll scr;

    protected override Node Tree()
    {
        // One key for each entry in the same order, so a key's position is its command number.
        buttons = [.. Entries.Select(entry => Skin.Key(entry.Label, LacquerOf(entry.Hint), At.Centre(384, 96), size: 34))];
        return Frame("The Workshop",
            Machines(),
            scr = Skin.Scroll(At.Top(900, 0, 52), 0,
                new Node("Entries", [At.Top(0), new Grid { Cell = new(384, 96), Columns = 2, Align = 0.5f, Fits = true }, .. buttons])),
            Bottom());
    }

    /// <summary>
    /// The base wires the input line; here each key gets the command whose number is its position.
    /// </summary>
    public override void Init(object[] objects)
    {
        base.Init(objects);
        scr.Offset = 0;
        foreach (var (entry, key) in buttons.Index()) key.Clicked += () => Choose((GMCommand)entry);
    }

    public override void OnAfterAnimation(FrameAniType aniType) => Log.Debug("完成动作类型" + aniType);

    /// <summary>
    /// The window stays open, so the same command can be sent again with another value. A drop
    /// first notes the key that caused it as the source of the items.
    /// </summary>
    protected override void Confirm()
    {
        if (index == (int)GMCommand.Drop) NoteSource(btn);
        GMModule.Send((GMCommand)index, input.Value);
    }

    /// <summary>
    /// The colour tells the two kinds apart: Sky asks for a value, Plum acts on the tap.
    /// </summary>
    static Lacquer LacquerOf(string? hint) => hint == null ? Lacquer.Plum : Lacquer.Sky;

    static void NoteSource(Button key) => ItemModule.NoteSource(UITools.GetTriggerPath(key.Node), ItemGetReason.GM);

    void Choose(GMCommand entry)
    {
        // Repaints the previous key while index still names it; after the next line it could no
        // longer be found.
        Skin.Paint(buttons[index], LacquerOf(Entries[index].Hint));
        index = (int)entry;
        bottom.Active = false;
        if (Entries[index].Hint is { } hint) AskForValue(entry, hint);
        else Act(entry);
    }

    void AskForValue(GMCommand entry, string hint)
    {
        Skin.Paint(buttons[index], Lacquer.Sun);
        bottom.Active = true;
        ((Text)input.Placeholder!).Value = hint;
        // Only these two start with an empty line. For the others the text typed before stays and
        // can be sent again.
        if (entry is GMCommand.GoldHours or GMCommand.DeviceId) input.Value = "";
    }

    /// <summary>
    /// Runs a command that needs no value. Cases that return leave the window open; those that
    /// break reach Hide at the end.
    /// </summary>
    void Act(GMCommand entry)
    {
        switch (entry)
        {
            case GMCommand.Nothing:
                return;
            case GMCommand.ShowFps:
                // Flips the stored flag: a value below 1 becomes 1, any other becomes 0.
                StorageModule.SaveInt(StorageKey.ShowFPS, StorageModule.LoadInt(StorageKey.ShowFPS) < 1 ? 1 : 0);
                return;
            case GMCommand.NewStart:
                StartAnew();
                return;
            case GMCommand.ResetMachine:
                MachineModule.Instance.Clean();
                break;
            case GMCommand.Everything:
                NoteSource(buttons[index]);
                GMModule.Send(entry, "30201");
                break;
            default:
                GMModule.Send(entry);
                break;
        }
        Hide();
    }

    /// <summary>
    /// Raises the stored ChangeID by 886, empties the logic dictionary and syncs it. The
    /// preferences are saved before the restart, so that the new start reads the changed values.
    /// </summary>
    void StartAnew()
    {
        var preferences = Stage.Preferences;
        preferences.SetInt("ChangeID", preferences.GetInt("ChangeID") + NewStartStep);
        StorageModule.SaveStruct(StorageKey.LogicDict, new Dictionary<string, int>());
        EventModule.Instance.SyncData();
        Hide();
        preferences.Save();
        RootModule.Restart();
    }
}

/// <summary>A window for the one command that its <c>index</c> names.</summary>
[Template("Prefabs/ui/GMExFrame")]
public sealed class GMExFrame : CommandFrame
{
    protected override Node Tree() => Frame("One Command", Machines(), Bottom());

    /// <summary>
    /// Unlike GMFrame, this closes after one command and raises GM_COMMAND instead of going through
    /// GMModule.Send.
    /// </summary>
    protected override void Confirm()
    {
        EventModule.Instance.HandleEvent(EventEnum.GM_COMMAND, index, input.Value);
        Hide();
    }
}

/// <summary>Makes its button the door to the debug window, and hides it from players.</summary>
public sealed class GMBtn : Component
{
    /// <summary>
    /// The click is wired at creation, also where only a stored deviceID exists; whether the key is
    /// seen is decided separately in WhenStarted.
    /// </summary>
    protected override void WhenCreated()
    {
        if (GMModule.Allowed || Stage.Preferences.Has("deviceID")) Node.Get<Button>()!.Clicked += () => ZovFrame.ShowFrame(FrameEnum.GMFrame);
    }

    protected override void WhenStarted() => Node.Active = GMModule.Allowed;
}

/// <summary>Writes the player's id into the text on its node.</summary>
public sealed class GIDText : Component
{
    /// <summary>
    /// A node without a text is passed over.
    /// </summary>
    protected override void WhenCreated() => Node.Get<Text>()?.Value = CoreDataModule.Instance.Gid;
}
