/*
 * Shows the pause window with its two ways out. Both lift the pause through Leave, and giving up
 * then also tells the room that the fight is lost. The sleeping machine in Nap is decoration.
 */
namespace ZovGame;

/// <summary>Holds a fight until the player goes on or gives up.</summary>
[Template("Prefabs/ui/BattleOptionUI")]
public sealed class BattleOptionUI : Popup
{
    public required Button ContinueBtn, GiveUpBtn;

    protected override Node Tree() => Frame("ui_pause",
        Nap(),
        Skin.Paragraph("ui_pause_quip", 38),
        Skin.Row(At.Top(128), 28,
            GiveUpBtn = Skin.Key("ui_give_up", Lacquer.Coral, At.Centre(366, 128)),
            ContinueBtn = Skin.Key("ui_resume", Lacquer.Sun, At.Centre(430, 128))));

    public override void Init(object[] objects)
    {
        ContinueBtn.Clicked += Leave;
        GiveUpBtn.Clicked += () =>
        {
            // The pause is lifted first, so that TaskFinish does not run in a halted fight.
            // Without a room only the pause ends.
            Leave();
            GameController.Instance.roomFight?.TaskFinish(false);
        };
    }

    protected override void Leave() => AppControlModule.Instance.ContinueFighting();

    static Node Nap()
    {
        var machine = Template.Make<MachineBody>();
        machine.Drowsy = machine.Real = true;
        machine.Pace = 0.4f;
        machine.Coins = 0.6f;
        // The mask inside has the same radius of 36 as this frame, or the scene's corners would
        // stick out. The scene is listed from back to front.
        return new(nameof(Nap), At.Top(380, 0, 48), new RoundFill { Color = Hues.Dusk, Radius = 36, Line = 5 },
            new Node("View", At.Fill(), new Mask { Radius = 36 },
                Wall.Night.On(At.Fill()),
                Skin.Glow(At.Centre(760, 560), Lacquer.Plum.Light),
                new Node("Hill", At.Spot(Anchor.Bottom, 1000, 300, y: -70), new RoundFill { Color = Color.Hex(0x4F9A78), Radius = 150 }),
                Skin.Machine(machine, At.Spot(Anchor.Bottom, 330, 330, y: 195)),
                Skin.Film("asleep", At.Centre(340, 340, x: 190, y: 30))));
    }
}
