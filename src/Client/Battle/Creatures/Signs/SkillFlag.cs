namespace ZovGame;

/// <summary>Calls out the special of an enemy or a rival over its head. The player's own heroes have their cut-in for that.</summary>
public sealed class SkillFlag : Component
{
    const float Seconds = 1.6f, Comes = 0.1f, Leaves = 0.92f;
    /// <summary>World units for each unit of the plate.</summary>
    const float Unit = 1 / 400f, Margin = 0.03f;

    static readonly Clip Waves = new(nameof(Waves), Seconds, static (board, share) =>
    {
        float shown = Eases.OutBack(share.Between(0, Comes)) * (1 - share.Between(Leaves, 1));
        board.Scale = new(Unit * shown, Unit * shown, 1);
    });

    public required Node Board, Plate;

    protected override Node Tree() => new(nameof(SkillFlag), this,
        Board = new(nameof(Board), At.Centre(0, 0), new WorldCanvas { Layer = Layers.Top, Order = 3 }, new Group(),
            new ClipPlayer { Clips = [Waves], Starts = true },
            Plate = new(nameof(Plate), At.Spot(Anchor.Bottom, 0, 64, y: 26),
                new Plate { Lacquer = Lacquer.Coral, Lip = 7, Shadow = false, Catches = false },
                new Stack { Across = true, Fits = true, Padding = new(26, 0, 26, 7) },
                Skin.OnLacquer("", 38, Lacquer.Coral).On(At.Left(0), new TextFit { Most = 400 }, new SkillFlagNameListener()))));

    protected override void WhenEnabled() => Board.Active = Node.GetAbove<Creature>()?.GetCurRuntimeData() is { IsHero: false };

    /// <summary>Enemies often stand so near to the edge of the window that half of a name would be cut off.</summary>
    protected override void LateInFrame()
    {
        if (!Board.Active) return;
        float half = Plate.Area!.Width * Unit / 2 + Margin, at = Node.WorldPosition.X;
        Board.Position = new(Stage.Camera!.InView(at, half, half) - at, 0, 0);
    }

    /// <summary>Each flag is the flash of the same name with a plate.</summary>
    internal static void Register(Assets assets)
    {
        foreach (string user in (string[])["special", "enemy"])
            assets.Add($"{Films.Effects}flag_{user}", () =>
            {
                var flash = assets.Find<Template>($"{Films.Effects}flash_{user}")!.Make();
                Template.Make<SkillFlag>().Node.Parent = flash;
                return flash;
            });
    }
}
