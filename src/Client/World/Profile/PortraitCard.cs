namespace ZovGame;

/// <summary>A hero's portrait on a card in the color of his rarity. His hat runs out at the top.</summary>
public sealed class PortraitCard : Component
{
    public const float Width = 200, Height = 244;

    public required Image Ground, Picture, Rim;

    public static PortraitCard Make(Area at, float scale = 1, params ReadOnlySpan<Thing?> extras)
    {
        var ground = Layer(At.Centre(Width, Height));
        var picture = Layer(new() { Pivot = new(0.5f, 0), Anchored = new(0, 7 - Height / 2) });
        // The rim holds the shoulders in and lets the hat out; its own shadow is cut off, as the ground has one.
        var rim = Layer(At.Centre(Width, Height));
        rim.Filled = 0.8f;
        rim.Filling = Filling.Upwards;
        var card = new PortraitCard { Ground = ground, Picture = picture, Rim = rim }
            .On([at, ground, picture, new Node("Edge", At.Centre(Width + 10, Height + 10), new Mask { Radius = 34 }, rim), .. extras]);
        card.Node.Scale = new(scale, scale, 1);
        return card;
    }

    public void Show(string iconPath) => Show(iconPath, SpriteResMgr.Instance.GetSprite(iconPath));

    public void Show(string iconPath, Sprite? portrait)
    {
        int grade = CreatureData.All.FirstOrDefault(row => row.BigIconPath == iconPath) is { } row ? row.Rare + 1 : 0;
        Ground.Sprite = Art.Kit($"card_{grade}");
        Picture.Sprite = portrait;
        Rim.Sprite = Art.Kit($"card_rim_{grade}");
        Picture.TakeNativeSize();
    }

    static Image Layer(Area at) => new Image { Catches = false }.On(at);
}
