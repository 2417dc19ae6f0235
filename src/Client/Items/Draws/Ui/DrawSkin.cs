namespace ZovGame;

/// <summary>What the draw pages and the card windows are made of.</summary>
static class DrawSkin
{
    public const float KeyHeight = 160, KeysUp = Page.Navigation + 62, BarUp = KeysUp + KeyHeight + 30;
    /// <summary>Where the machine of a page stands, above the lower edge.</summary>
    public const float PageFloor = 760;

    public static readonly Color PaleWords = Color.Hex(0xF4EAFF);

    public static Wall Violet => new() { Top = Color.Hex(0x4F379E), Low = Color.Hex(0xDCCBFA) };
    public static Wall Steel => new() { Top = Color.Hex(0x2F5596), Low = Color.Hex(0xCFE4FA), Pattern = WallPattern.Diamonds };

    public static Sprite? Sprite(string name) => Art.Picture($"Images/draw/{name}");

    /// <summary>The light of a rare, an epic and a legendary hero.</summary>
    public static Color Light(int rare) => rare switch { 0 => Color.Hex(0x9FDCFF), 1 => Color.Hex(0xF0A6FF), _ => Color.Hex(0xFFD95C) };

    /// <summary>A plinth in the clouds before a full moon. Its content is placed from the plinth's top.</summary>
    public static Node Scene(string kind, float floor, Graphic rays, params ReadOnlySpan<Thing?> content) =>
        new("Scene", [At.Spot(Anchor.Bottom, 0, 0, y: floor), rays.On(At.Centre(2000, 2000, y: 310)),
            Disc(744, 0.14f), Disc(652, 0.2f), Disc(572, 0.9f),
            Skin.Picture(Sprite($"plinth_{kind}"), At.Centre(1080, 260, y: -40)), .. content]);

    public static Rays PaleRays() => new() { Color = Color.White.Fade(0.22f), Count = 16, Speed = 4 };

    /// <summary>Somebody who stands beside the machine and looks at it.</summary>
    public static Showcase Facing(this Showcase figure, bool left)
    {
        if (left) figure.Stand.Scale *= new Vector3(-1, 1, 1);
        return figure;
    }

    /// <summary>A key with its deed above and its price below.</summary>
    public static Button PriceKey(string key, Lacquer lacquer, Area at, out Text price) => Skin.Key(lacquer, at,
        Skin.OnLacquer(key, 50, lacquer).On(At.Top(66, 14, 20)).Named("Text"),
        price = Skin.Title("", 40, At.Bottom(54, 24, 20)));

    /// <summary>A prize that is tapped to take it, with the mark of one that waits and of one that is taken.</summary>
    public static Button Prize(string icon, Lacquer lacquer, Area at, out Node waits, out Node taken)
    {
        var key = Skin.IconKey(icon, at, lacquer, 10);
        waits = new("Waits", At.Fill(), Skin.Icon("red_dot", At.Spot(Anchor.TopRight, 44, 44, x: -6, y: -6)).Swaying(14, 0.8f))
        { Active = false, Parent = key.Node };
        taken = new("Taken", At.Fill(), Skin.Icon("check", At.Centre(76, 76))) { Active = false, Parent = key.Node };
        return key;
    }

    public static Area KeyPlace(float width, float x) => At.Spot(Anchor.Bottom, width, KeyHeight, x: x, y: KeysUp + KeyHeight / 2);

    public static void OfferStore() => ZovFrame.ShowStore(StringConfig.Tips_Title, StringConfig.Turnto_StoreDiamond, 0);

    public static void SayListIsFull() => ZovFrame.ShowTips(StringConfig.Tips_Title, StringConfig.HeroBagMax);

    static RoundFill Disc(float size, float alpha) =>
        new RoundFill { Color = Color.Hex(0xFFF4DC).Fade(alpha), Radius = size, Catches = false }.On(At.Centre(size, size, y: 310));
}
