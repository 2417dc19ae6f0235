namespace ZovFramework;

/// <summary>What there is to see during a wait: three of the band run after a coin that is always a little faster.</summary>
public sealed class CoinChase : Component
{
    const float Width = 760, Ground = 44, Pace = 420, Hop = 0.55f;

    public required Image Coin;
    public required Node[] Pebbles;

    protected override Node Tree()
    {
        Pebbles = [.. Enumerable.Range(0, 5).Select(i => new RoundFill { Color = Lacquer.Sand.Lip, Radius = 99 }.On(At.Spot(0, 0, 26 + i * 37 % 40, 9, 0, 16 + i * 23 % 44)).Node)];
        return Skin.Paper(At.Centre(Width + 48, 330), this, new Node("View", [At.Inset(24, 24, 24, 32), new Mask { Radius = 26 },
            new RoundFill { Color = Lacquer.Sky.Light }, new RoundFill { Color = Lacquer.Leaf.Face }.On(At.Bottom(96)), new RoundFill { Color = Hues.Sand }.On(At.Bottom(78)),
            .. Pebbles, Runner("gruff", 120), Runner("pepper", 290), Runner("rhea", 460), Coin = Skin.Icon("gold", At.Spot(0, 0, 84, 84))]));
    }

    protected override void LateInFrame()
    {
        float time = (float)(Clock.Real % 3600);
        Coin.Node.Area!.Anchored = new(Width - 110, Ground + 34 + 90 * Eases.Hump(time / Hop % 1));
        Coin.Node.Angle = -time * 400;
        for (int i = 0; i < Pebbles.Length; i++)
            Pebbles[i].Area!.Anchored = Pebbles[i].Area!.Anchored with { X = Width + 50 - (time * Pace + i * 173) % (Width + 100) };
    }

    static Showcase Runner(string name, float x) => Skin.Figure(name, At.BottomLeft(160, 205, x - 80, Ground - 8), "run");
}
