namespace ZovGame;

/// <summary>
/// The parts of a large card, at the size of the baked frames. None needs a mask or a picture of its own, so cards come cheap in crowds.
/// </summary>
public static class Card
{
    public const float Width = 200, Height = 244;
    /// <summary>How far the tallest hat stands out above a card: the gap that rows of cards need.</summary>
    public const float HatRoom = 44;

    const float Rim = 8, PortraitWidth = 192, PortraitHeight = 290;

    /// <summary>Scales parts as one to a place of this width.</summary>
    public static Node Body(float width, params ReadOnlySpan<Thing?> parts) =>
        new("Body", [At.Centre(Width, Height), .. parts]) { Scale = new(width / Width, width / Width, 1) };

    public static Area Place(float width) => At.Centre(width, width * Height / Width);

    /// <summary>A frame, or whatever else covers the whole card.</summary>
    public static Image Layer() => Slot.Part(At.Fill());

    /// <summary>Stands a portrait of its own size on the lower rim; its hat runs out at the top.</summary>
    public static Node Bust(Image portrait)
    {
        const float Fit = (Width - 2 * Rim) / PortraitWidth;
        return new("Bust", At.Spot(Anchor.Bottom, 0, 0, y: Rim + PortraitHeight * Fit / 2), portrait) { Scale = new(Fit, Fit, 1) };
    }

    public static Image Portrait() => Slot.Part(At.Centre(PortraitWidth, PortraitHeight));

    public static Image Element() => Slot.Part(At.Spot(Anchor.TopLeft, 56, 56, x: 21, y: -21));

    public static Image Career() => Slot.Part(At.Spot(Anchor.TopRight, 56, 56, x: -21, y: -21));

    /// <summary>The mark of a star that is half a step above its frame's.</summary>
    public static Node Plus(float y) =>
        Skin.Picture(Art.Kit("half_step"), At.Spot(Anchor.BottomRight, 36, 36, x: -25, y: y)).Named("Plus").Node;

    public static bool HasPlus(int star) => star is 3 or 5 or 7 or 9;

    /// <summary>A ribbon with the name of each rarity, all switched off.</summary>
    public static IEnumerable<Node> Rarities(float size) => ((string[])["sky", "plum", "sun"]).Select((color, rare) =>
        new Node("Rarity", At.Fill(),
            Skin.Ribbon(color, At.Fill(), Skin.Title($"EquipQua_{rare}", size, At.Inset(34, 0, 34, 6))))
        { Active = false });

    /// <summary>The button of a card or cell, which gets one when it is first asked for.</summary>
    public static ButtonEx Button(Node card)
    {
        if (card.Get<ButtonEx>() is { } button) return button;
        card.Add(new ButtonSound { PressUpEventKey = "btn1" });
        return card.Add(new ButtonEx());
    }

    /// <summary>Darkens the card once it is given a frame.</summary>
    public static Image Veil()
    {
        var veil = Layer();
        veil.Color = Lacquer.Ink.WithAlpha(0.3f);
        veil.Node.Active = false;
        return veil;
    }
}
