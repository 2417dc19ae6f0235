/*
 * Keeps the speed label and the two time rows beside the machine up to date. Each frame MachineTag
 * reads the remaining times and the current stage from MachineModule and passes them to the rows,
 * which hide themselves at zero. It also takes up GameController's golduiFlash: it clears the flag
 * and triggers the flash on the speed label. That needs this component's frame to run before the
 * label's, since the label clears the same flag.
 */
namespace ZovGame;

/// <summary>Stands beside the machine in the home window: its speed, and below it how long charge and battery will last.</summary>
public sealed class MachineTag : Component
{
    /// <summary>
    /// Two beats, the second weaker: the scale is 1.15 at a quarter of the clip, 1.05 at three
    /// quarters, and back to 1 at the end.
    /// </summary>
    static readonly MotionSet Flashes = new("rest", new Clip("rest", 0, (node, _) => node.Scale = Vector3.One),
        new Clip("flash", 0.7f, (node, share) =>
            node.Scale = new(new Vector2(1 + 0.2f * MathF.Abs(MathF.Sin(share * MathF.Tau)) * (1 - share)), 1)))
    { Triggers = { ["Play"] = "flash" } };

    public required Machine_speed_msg speed;
    public required MachineTagRow batteryobj, machineobj;
    public required Animator UIflashAnimator;

    /// <summary>
    /// No stage has been shown yet, so the first frame with another ID fills in the title and
    /// colours.
    /// </summary>
    int stage = -1;

    // Its own frame comes before that of the speed label in it, which clears the flag of the flash.
    protected override Node Tree()
    {
        var tree = new Node(nameof(MachineTag), this, At.Spot(new(1, 0.47f), Machine_speed_msg.Width, 240, x: -202, y: -120),
            new Group { Clickable = false }, new Stack { Gap = 10, CrossAlign = 1 },
            speed = Template.Make<Machine_speed_msg>(), machineobj = MachineTagRow.Of("heat"), batteryobj = MachineTagRow.Of("battery"));
        new BatteryText().On(At.Spot(Anchor.Left, 66, 30, x: 27, y: -17),
            new Text { Size = 26, Lettering = Lettering.Edged }).Node.Parent = batteryobj.Node;
        UIflashAnimator = speed.Node.Add(new Animator { Motions = Flashes });
        return tree;
    }

    protected override void WhenEnabled() =>
        batteryobj.Title.Value = string.Format(LocalModule.Local("battery_speedx{0}"), MachineModule.BatteryScale);

    protected override void EachFrame()
    {
        if (!MachineModule.Inited) return;
        var model = MachineModule.Instance;
        batteryobj.Show(model.BatteryLeftTime());
        machineobj.Show(model.ActiveLeft());
        // The title and colours are rebuilt only on a change of stage, while the times are passed
        // on each frame.
        if (stage != model.ActiveIDNow) ShowStage(model.ActiveIDNow);
        if (!GameController.Instance.golduiFlash) return;
        GameController.Instance.golduiFlash = false;
        UIflashAnimator.Trigger("Play");
    }

    void ShowStage(int id)
    {
        stage = id;
        machineobj.Title.Value = string.Format(LocalModule.Numbers, LocalModule.Local("machine_speedx{0}"),
            (float)MachineData.Get(id).Multiple);
        machineobj.Title.Color = Machine_temperature.ColorOf(id).Mix(Color.White, 0.6f);
        machineobj.Icon.Color = Machine_temperature.ColorOf(id);
    }
}

/// <summary>One reason for the machine's speed, with the time that is left of it.</summary>
public sealed class MachineTagRow : Component
{
    public required Image Icon;
    public required Text Title, Time;

    /// <summary>
    /// The whole second last written, so that the text is made anew once a second and not each
    /// frame.
    /// </summary>
    long seconds = -1;

    public static MachineTagRow Of(string icon)
    {
        var row = new MachineTagRow
        {
            Icon = Skin.Icon(icon, At.Spot(Anchor.Left, 56, 56, x: 28)),
            Title = Skin.Label("", 26, At.Inset(58, 0, 92, 2), Color.Hex(0xB8F08A), align: 0),
            Time = Skin.Label("", 26, At.Right(78, 16), Color.White, align: 1),
        };
        // Starts hidden. MachineTag calls Show from outside, so a hidden row can still be brought
        // back, and WhenEnabled then makes it spring up from half size.
        Skin.Pill(At.TopRight(Machine_speed_msg.Width, 50), row, row.Icon, row.Title, row.Time).Active = false;
        return row;
    }

    protected override void WhenEnabled() => this.Tween(0.25f, t => Node.Scale = new(new Vector2(float.Lerp(0.5f, 1, t)), 1), Eases.OutBack);

    /// <summary>Hidden when no time is left.</summary>
    public void Show(long left)
    {
        Node.Active = left > 0;
        // Ticks are cut to whole seconds: 125.4 seconds left count as 125 and read "02:05";
        // further calls within that second change nothing.
        if (left <= 0 || left / TimeSpan.TicksPerSecond == seconds) return;
        seconds = left / TimeSpan.TicksPerSecond;
        Time.Value = new TimeSpan(left).ToString(@"mm\:ss");
    }
}
