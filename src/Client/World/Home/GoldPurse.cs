namespace ZovGame;

/// <summary>The gold in the top bar. It bumps under each coin that lands, and the coins hum the game's tune.</summary>
public sealed class GoldPurse : Component
{
    const float NoteSeconds = 0.11f, TuneEnds = 1.5f;

    static readonly string[] Notes = ["coin_1", "coin_2", "coin_3", "coin_4", "coin_5"];
    static readonly Clip Bump = new("bump", 0.3f, static (node, share) =>
        node.Get<GoldPurse>()!.Swell(share < 0.15f ? 0.4f + share * 4 : 1 - Eases.OutBack(share.Between(0.15f, 1))));

    public required Node Coins;
    public required Text Sum;
    public required ClipPlayer Player;

    double lastNote = double.NegativeInfinity;
    int notes;

    protected override Node Tree()
    {
        var pill = Skin.Currency("gold", Sum = new Text(), At.Fill());
        Sum.Node.Add<GoldText>();
        Coins = pill.Find("Icon")!;
        return new("coin", this, At.TopRight(214, 56, 500, 56), Player = new ClipPlayer { Real = true }, pill,
            // Wider than the tightest circle that a coin can fly, or one could orbit it.
            new Node("GetParticles", At.Spot(Anchor.Left, 124, 124, x: 16, y: 30)));
    }

    public void Catch()
    {
        double rest = Clock.Real - lastNote;
        if (rest < NoteSeconds) return;
        if (rest > TuneEnds) notes = 0;
        lastNote = Clock.Real;
        AudioModule.Instance.Sound_Custom(Notes[notes++ % Notes.Length]);
        Player.Play(Bump);
    }

    void Swell(float by)
    {
        Coins.Scale = new(1 + 0.42f * by, 1 + 0.34f * by, 1);
        Coins.Angle = 12 * by * (notes % 2 * 2 - 1);
        Sum.Color = Color.White.Mix(Lacquer.Sun.Face, Math.Clamp(by, 0, 1));
    }
}
