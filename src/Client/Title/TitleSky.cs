namespace ZovGame;

/// <summary>
/// The sky of the title picture, and the sea of clouds through which the camera sinks. The lowest of them hide the upper edge of any map.
/// </summary>
public sealed class TitleSky : Component
{
    /// <summary>Orders on the maps' layer: the sky lies behind the hill, the banks before the hill and the map.</summary>
    public const int Far = -100, Near = 100;

    const float FirstBank = -1.72f, BankStep = 0.8f, Seam = -6.72f, Span = 7;

    static readonly uint[] Tints = [0xFFFFFF, 0xF3EEFF, 0xDCE9FF, 0xFFF0FA, 0xE9E4FF, 0xD9ECFF];

    public required Node Rays, Drifting, Banks;

    protected override Node Tree() => new("Sky", this,
        new Node("Blue", new SpriteView { Sprite = Picture("sky"), Size = new(14, 5.2f), Layer = Layers.Map, Order = Far }),
        Rays = Show("rays", new(0.3f, -0.4f, 0), Far + 1, 1.1f),
        Drifting = new("Drifting", Cloud(-1.1f, 2.15f, 0.8f), Cloud(1.2f, 0.75f, 0.7f),
            Cloud(-1.3f, 0.45f, 0.5f), Cloud(1.3f, 2.3f, 0.55f), Cloud(3, 1.5f, 0.9f), Cloud(-2.8f, 1.1f, 0.6f)),
        Banks = new("Banks", [.. Tints.Select(Bank), Show("seam", new(0.3f, Seam, 0), Near + Tints.Length)]),
        // Close to the camera, these rush past on the way down.
        Show("cloud", new(-0.7f, -3.1f, -3.5f), Near + 10),
        Show("cloud", new(0.95f, -4.3f, -4.5f), Near + 10), Show("cloud", new(-0.3f, -5.6f, -4), Near + 10));

    protected override void EachFrame()
    {
        double time = Clock.Game;
        Rays.Angle = (float)(-3 * time % 360);
        foreach (var cloud in Drifting.Children)
            cloud.Position = cloud.Position with { X = MathF.IEEERemainder(cloud.Position.X - 0.16f * cloud.Scale.X * Clock.Delta, Span) };
        for (int i = 0; i < Tints.Length; i++)
            Banks.Children[i].Position = new(0.25f * (float)Math.Sin(time * 0.5 + i * 2.4),
                FirstBank - i * BankStep + 0.02f * (float)Math.Sin(time * 1.3 + i), 0);
    }

    public static Sprite Picture(string name) => Stage.Current.Assets.Sprite("Title/" + name);

    public static Node Show(string name, Vector3 at, int order, float size = 1) =>
        new(name, new SpriteView { Sprite = Picture(name), Layer = Layers.Map, Order = order }) { Position = at, Scale = new(size, size, 1) };

    static Node Cloud(float x, float y, float size) => Show("cloud", new(x, y, 0), Far + 2, size);

    static Node Bank(uint tint, int row) =>
        new("bank", new SpriteView
        {
            Sprite = Picture("bank"),
            Color = Color.Hex(tint),
            FlipX = row % 2 == 1,
            Layer = Layers.Map,
            Order = Near + row,
        })
        { Position = new(0, FirstBank - row * BankStep, 0) };
}
