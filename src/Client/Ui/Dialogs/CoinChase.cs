namespace ZovFramework;

/// <summary>What there is to see during a wait: three of the band run after a coin that is always a little faster.</summary>
public sealed class CoinChase : Component
{
    const float Width = 760, Ground = 44, Pace = 420, Hop = 0.55f, Height = 330, WordRoom = 90;

    public required Image Coin;
    public required Node[] Hills, Pebbles;

    protected override Node Tree()
    {
        Hills = [.. Enumerable.Range(0, 4).Select(i =>
            new RoundFill { Color = Lacquer.Leaf.Light, Radius = 999 }.On(At.Spot(Anchor.BottomLeft, 320, 320, y: i * 47 % 70 - 24)).Node)];
        Pebbles = [.. Enumerable.Range(0, 5).Select(i => new RoundFill { Color = Lacquer.Sand.Lip, Radius = 99 }
            .On(At.Spot(Anchor.BottomLeft, 26 + i * 37 % 40, 9, y: 16 + i * 23 % 44)).Node)];
        return Skin.Paper(At.Centre(Width + 48, Height), this, new Node("View", [At.Top(274, 24, 24), new Mask { Radius = 26 },
            new RoundFill { Color = Lacquer.Sky.Light }.On(At.Fill()), .. Hills,
            new RoundFill { Color = Lacquer.Leaf.Face }.On(At.Bottom(96)), new RoundFill { Color = Hues.Sand }.On(At.Bottom(78)),
            .. Pebbles, Runner("gruff", 120), Runner("pepper", 290), Runner("rhea", 460),
            Coin = Skin.Picture(Art.Prop("coin"), At.Spot(Anchor.BottomLeft, 76, 76))]));
    }

    protected override void LateInFrame()
    {
        float time = (float)(Clock.Real % 3600);
        Coin.Node.Area!.Anchored = new(Width - 110, Ground + 34 + 90 * Eases.Hump(time / Hop % 1));
        Coin.Node.Angle = -time * 400;
        Pass(Hills, time * Pace / 5);
        Pass(Pebbles, time * Pace);
    }

    /// <summary>Leaves the foot of its paper free for a word, or not.</summary>
    public void MakeRoom(bool forWord) => Node.Area!.Height = Height + (forWord ? WordRoom : 0);

    /// <summary>Each leaves on the left and comes back on the right.</summary>
    static void Pass(Node[] things, float way)
    {
        const float Beyond = 160, Round = Width + 2 * Beyond;
        for (int i = 0; i < things.Length; i++)
            things[i].Area!.Anchored = things[i].Area!.Anchored with { X = Width + Beyond - (way + i * Round / things.Length) % Round };
    }

    static Showcase Runner(string name, float x) => Skin.Figure(name, At.BottomLeft(160, 205, x - 80, Ground - 8), "run");
}
