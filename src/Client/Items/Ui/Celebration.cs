namespace ZovGame;

/// <summary>Rays, a ribbon, confetti, and the player's team standing on the upper edge of a panel.</summary>
public sealed class Celebration : Component
{
    /// <summary>Real seconds until a newcomer has leapt up and his name can have been read.</summary>
    public const float GreetedAfter = ArrivesAfter + LeapSeconds;

    const float FigureHeight = 280, FigureWidth = 222, Stagger = 0.09f, LeapSeconds = 1;
    /// <summary>A newcomer is drawn larger, and in the middle.</summary>
    const float NewcomerHeight = 350, NewcomerWidth = 290, ArrivesAfter = 1.1f, ArrivalSeconds = 0.5f;

    static readonly Lacquer[] Papers = [Lacquer.Sun, Lacquer.Sky, Lacquer.Leaf, Lacquer.Coral, Lacquer.Plum];

    public required Node Team, Ribbon;
    /// <summary>Who cheers, if not the main team.</summary>
    public int[]? Creatures;
    /// <summary>Somebody who joins the band here: the others make room, and the ribbon tells his name.</summary>
    public CreatureData? Newcomer;

    /// <summary>To be the panel's first child.</summary>
    public static Celebration Above(string titleKey)
    {
        var team = Skin.Row(At.Centre(1000, FigureHeight, 0, FigureHeight / 2 + 24), 0);
        var ribbon = Skin.Ribbon("grand", At.Centre(760, 150, 0, FigureHeight + 150), new Group(),
            new Pop { Delay = 0.05f }, Skin.Title(titleKey, 92, At.Inset(100, 0, 100, 10)));
        return new Celebration { Team = team, Ribbon = ribbon }.On([At.Spot(Anchor.Top, 0, 0),
            // Thin gold on violet turns to mustard, so the light goes from violet through rose to gold, and only its heart has rays.
            Skin.Glow(At.Centre(2400, 2000, 0, 120), Color.Hex(0x9A62F0)),
            Skin.Glow(At.Centre(1700, 1300, 0, 120), Lacquer.Coral.Light),
            Skin.Rays(At.Centre(1400, 1400, 0, 120), Hues.Cream.Fade(0.5f)),
            Skin.Glow(At.Centre(1200, 900, 0, 100), Hues.PaleGold),
            .. Papers.Select(Confetti),
            team, ribbon]);
    }

    protected override void WhenStarted()
    {
        var heroes = Creatures ?? [.. DataModule.GetTeamHeroes().Select(hero => hero.c)];
        foreach (var (index, hero) in heroes.Index())
        {
            var figure = Skin.Figure(CreatureData.Get(hero), At.Centre(FigureWidth, FigureHeight));
            // They look towards the middle.
            if (index >= (heroes.Length + 1) / 2) figure.Stand.Scale *= new Vector3(-1, 1, 1);
            figure.Node.Parent = Team;
        }
        Cheer();
        if (Newcomer != null) After(ArrivesAfter, () => Welcome(Newcomer), real: true);
    }

    /// <summary>Confetti flies, and one after the other leaps for joy.</summary>
    public void Cheer()
    {
        StopAll();
        foreach (var confetti in Node.AllBelow<Particles>()) confetti.Emit(9);
        foreach (var (index, hero) in Team.AllBelow<Animator>().Index())
        {
            After(index * Stagger, () => hero.Play("special"));
            After(index * Stagger + LeapSeconds, () => hero.Play("idle"));
        }
    }

    /// <summary>Confetti for somebody else's window; each of its <see cref="Particles"/> throws one color.</summary>
    public static Node Confetti(Area at) => new("Confetti", [at, .. Papers.Select(Confetti)]);

    /// <summary>He springs up from behind the panel.</summary>
    void Welcome(CreatureData hero)
    {
        var figure = Skin.Figure("big/" + Path.GetFileName(hero.PrefabPath), At.Spot(Anchor.Bottom, NewcomerHeight, NewcomerHeight), "special");
        var place = new Node("Newcomer", At.Centre(0, FigureHeight), figure);
        // Five of full size would stand over the edges of the screen.
        float size = Math.Min(1, (Team.Area!.Width - NewcomerWidth) / (Team.Children.Count * FigureWidth));
        foreach (var other in Team.Children) StepBack(other.Get<Showcase>()!, size);
        Node[] right = [.. Team.Children.Skip((Team.Children.Count + 1) / 2)];
        place.Parent = Team;
        foreach (var other in right) other.MoveToEnd();
        this.Tween(ArrivalSeconds, share =>
        {
            place.Area!.Width = NewcomerWidth * Math.Min(share, 1);
            figure.Node.Area!.Anchored = new(0, NewcomerHeight * (share - 0.5f));
        }, Eases.OutBack, real: true);
        After(ArrivalSeconds + LeapSeconds, () => figure.Node.GetBelow<Animator>()!.Play("idle"), real: true);

        var title = Ribbon.GetBelow<TextEx>()!;
        title.Size = 72;
        title.Value = string.Format(LocalModule.Local("ui_win_joins{0}"), LocalModule.Local(hero.Name));
        Ribbon.Get<Pop>()!.Play();
        foreach (var confetti in Node.AllBelow<Particles>()) confetti.Emit(9);
        AudioModule.Instance.Sound_Custom("hero_new");
    }

    void StepBack(Showcase figure, float size)
    {
        var full = figure.Stand.Scale;
        this.Tween(ArrivalSeconds, share =>
        {
            float now = float.Lerp(1, size, share);
            figure.Node.Area!.Width = FigureWidth * now;
            figure.Stand.Scale = full * new Vector3(now, now, 1);
        }, Eases.OutCubic, real: true);
    }

    static Particles Confetti(Lacquer paper) => new Particles
    {
        Life = (1.8f, 2.8f),
        Speed = (900, 2300),
        Heading = (35, 145),
        Gravity = new(0, -900),
        Drag = 2.6f,
        Field = new(500, 60),
        Size = (30, 58),
        Angle = (0, 360),
        Spin = (-320, 320),
        Colors = [paper.Face, paper.Face, paper.Face, paper.Light.WithAlpha(0)],
    }.On(At.Centre(0, 0, 0, 300), new ParticleImage { Sprite = Art.Prop("confetti") });
}
