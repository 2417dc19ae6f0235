/*
 * Builds a banner with two rates of gold, the old and the new, and takes it away by itself. Init
 * must run after Tree, as it fills the texts made there, and then starts Stay, which waits and
 * hides the banner. Once the banner is disabled, the guide is told that home is in view.
 */
namespace ZovGame;

/// <summary>Tells at home, for two seconds, by how much a won level has raised the machine's gold.</summary>
[Template("Prefabs/ui/NextFloorFrame")]
public sealed class NextFloorFrame : Banner
{
    const float Seconds = 2;

    public required Text LastText, CurText;

    protected override Node Tree()
    {
        LastText = Skin.Label("", 52, At.Centre(0, 90), Hues.Cream);
        LastText.Node.Add<TextFit>();
        CurText = Skin.Title("", 80, At.Centre(0, 100));
        CurText.Color = Lacquer.Sun.Face;
        CurText.Node.Add<TextFit>();
        // The delay lets the old rate be read before the new one pops up.
        CurText.Node.Add(new Pop { Delay = 0.35f });
        return Frame(Lacquer.Plum, 250,
            new Node("Coins", At.Spot(Anchor.Top, 0, 0), Coins(), new ParticleImage { Sprite = Art.Prop("coin") }),
            Skin.Title("ui_next_floor", 58, At.Top(76, 18, 60)),
            Skin.Row(At.Bottom(110, 34), 22,
                Skin.Icon("gold", At.Centre(100, 100)), LastText, Skin.Icon("arrow_right", At.Centre(72, 72)), CurText));
    }

    /// <summary>
    /// Hangs on the disabling and not on the end of Stay, so the step follows however the banner
    /// goes.
    /// </summary>
    protected override void WhenDisabled() => LogicModule.Instance.Active(GuideStep.HomeShown);

    public override void Init(object[] objects)
    {
        // At level 5 this shows the rate of 4 beside that of 5. Level 1 has none before it, so
        // both texts show the same.
        LastText.Value = Rate(Math.Max(DataModule.MainLv - 1, 1));
        CurText.Value = Rate(DataModule.MainLv);
        Run(Stay());
    }

    /// <summary>Whoever hurries on would have it lie across the next fight.</summary>
    IEnumerator<Wait> Stay()
    {
        double until = Clock.Real + Seconds;
        // Ends early when another frame than home is in front; a missing frame manager counts as
        // that too.
        yield return Wait.Until(() => Clock.Real >= until || ZovFrameManager.Instance?.FFrame is not HomeUI);
        Hide();
    }

    static Particles Coins() => new()
    {
        Starts = true,
        Burst = 22,
        Life = (0.7f, 0.95f),
        Speed = (600, 1000),
        Heading = (65, 115),
        Gravity = new(0, -2000),
        Field = new(800, 0),
        Size = (46, 64),
        Spin = (-300, 300),
        Growth = static age => 1 - age.Between(0.8f, 1),
    };

    /// <summary>In full: a level adds a few hundred, and "19 K" would become "19 K".</summary>
    static string Rate(int level)
    {
        var gold = CalculateTool.Calculate2BigInt(level, FloorFightData.Get(level).GoldSecond);
        return string.Format(LocalModule.Local(StringConfig.PerSecond), gold.ToString("N0", LocalModule.Numbers));
    }
}
