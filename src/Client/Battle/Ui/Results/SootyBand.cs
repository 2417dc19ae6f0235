/*
 * Builds the scene shown over a panel after a defeat: a title ribbon, tinted hero figures, grass,
 * a waving fan and the machine. Above assembles the nodes and leaves them switched off; Show
 * switches them on and puts a figure and a smoke emitter for each seated creature under Team. Show
 * adds to Team without clearing it, so call it once per instance.
 */
namespace ZovGame;

/// <summary>After a defeat: the band sits in the grass on the upper edge of a panel, sooty and smoking, and the machine fans them.</summary>
public sealed class SootyBand : Component
{
    const float FigureHeight = 270, Seated = 0.13f;

    /// <summary>
    /// Offsets from the centre, taken in order: the first two creatures sit nearest the middle, the
    /// next two outside them. Zip in Show stops at the shorter list, so a fifth creature gets no
    /// figure.
    /// </summary>
    static readonly float[] Seats = [-215, 215, -370, 370];
    static readonly Color Soot = Color.Hex(0xCBC0CE);
    /// <summary>
    /// The angle swings between 14 and 62. A full sine turn ends where it began, so the loop has no
    /// jump.
    /// </summary>
    static readonly Clip Fanning =
        new(nameof(Fanning), 0.9f, static (fan, share) => fan.Angle = 38 + 24 * MathF.Sin(share * MathF.Tau), loop: true);

    public required Node Team;
    public required MachineBody Machine;

    /// <summary>To stand before the panel among its parent's children. It is switched off until it is shown.</summary>
    public static SootyBand Above()
    {
        var band = new SootyBand { Team = new(nameof(Team), At.Centre(0, 0)), Machine = Template.Make<MachineBody>() };
        band.Machine.Coins = 0.7f;
        var hand = new Area { Pivot = new(0.5f, 0.05f), SizeDelta = new(190, 190), Anchored = new(-128, 150) };
        band.On(At.Spot(Anchor.Top, 0, 0),
            Skin.Glow(At.Centre(1500, 1000, y: 120), Lacquer.Plum.Light.WithAlpha(0.8f)),
            Skin.Ribbon("plum", At.Centre(640, 130, y: 520), new Group(),
                new Pop { Delay = 0.05f }, Skin.Title("ui_lose", 84, At.Inset(70, 0, 70, 8))),
            band.Team,
            Skin.Picture(Art.Kit("grass"), At.Centre(920, 110, y: 14)),
            new Node("Fan", hand,
                new Image { Sprite = Art.Kit("fan"), Catches = false }, new ClipPlayer { Clips = [Fanning], Starts = true }),
            Skin.Machine(band.Machine, At.Centre(370, 370, y: 200)));
        band.Node.Active = false;
        return band;
    }

    protected override void EachFrame() => Machine.Gaze = new((float)Math.Sin(Clock.Real * 1.1), -0.5f);

    public void Show(int[] creatures)
    {
        Node.Active = true;
        // It has come over from the field.
        After(LastLook.CoveredAfter, () => GameController.Instance.ActiveMachineObj(false), real: true);
        foreach (var (creature, x) in creatures.Zip(Seats))
        {
            var figure = Skin.Figure(CreatureData.Get(creature), At.Centre(200, FigureHeight, x: x, y: FigureHeight / 2 - 4));
            figure.Color = Soot;
            if (x > 0) figure.Stand.Scale *= new Vector3(-1, 1, 1);
            figure.Node.Parent = Team;
            figure.Node.GetBelow<Animator>()?.Hold("die", Seated);
            Smoke().On(At.Centre(0, 0, x: x, y: 190), new ParticleImage { Sprite = Art.Prop("puff") }).Node.Parent = Team;
        }
    }

    /// <summary>
    /// The last color is Soot at alpha 0, so a puff fades out instead of vanishing at full
    /// strength.
    /// </summary>
    static Particles Smoke() => new()
    {
        Starts = true,
        Burst = 1,
        Rate = 2,
        Life = (1.3f, 1.8f),
        Speed = (70, 110),
        Heading = (75, 105),
        Size = (44, 70),
        Spin = (-40, 40),
        Growth = Eases.OutCubic,
        Colors = [Hues.Quiet, Soot, Soot.WithAlpha(0)],
    };
}
