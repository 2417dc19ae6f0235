namespace ZovGame;

/// <summary>A column of buttons at the side of the home page. It shows the first few, and unfolds for the rest.</summary>
public sealed class HomeBtnListUI : Component
{
    const float Side = 104, Headroom = 24, Foot = 60;

    public required Toggle Toggle;
    public required Node BtnParent;
    public required Image Arrow;
    public float perBtnHeight = 164, BaseHeight = Foot;
    public int UnOpenShowNum = 3;

    Routine? folding;

    /// <summary>The place of a button in the column.</summary>
    public static Area Place => At.Spot(Anchor.Top, Side, Side);

    protected override Node Tree() => new("Column", this, new Area { Pivot = new(0.5f, 1), SizeDelta = new(184, 0) },
        new Node("View", At.Inset(bottom: Foot), new Mask(),
            BtnParent = new Node("Buttons", At.Fill(), new Stack { Gap = perBtnHeight - Side, Padding = new(Top: Headroom) })),
        Toggle = new Toggle().On(At.Spot(Anchor.Bottom, 96, 56, y: 26), new Image { Sprite = Art.Kit("pill") }, Skin.Click(),
            Arrow = Skin.Icon("chevron_down", At.Centre(40, 40))));

    // Not before: the page first hides the buttons that the player has no use for.
    protected override void WhenStarted()
    {
        Node.Area!.Height = HeightFor(UnOpenShowNum);
        OfferFold();
        Toggle.Changed += Fold;
    }

    /// <summary>A column at the left (0) or the right edge (1).</summary>
    public static Node Make(string name, int edge, params ReadOnlySpan<Button> buttons)
    {
        var column = Template.Make<HomeBtnListUI>();
        column.Node.Name = name;
        var area = column.Node.Area!;
        area.AnchorMin = new(edge, 1);
        area.AnchorMax = new(edge, 1);
        area.Anchored = new(edge == 0 ? 92 : -92, -330);
        foreach (var button in buttons) button.Node.Parent = column.BtnParent;
        return column.Node;
    }

    public int GetChildCount() => BtnParent.Children.Count(child => child.Active);

    /// <summary>Only while there is something to unfold.</summary>
    public void OfferFold() => Toggle.Node.Active = Toggle.Interactable = UnOpenShowNum < GetChildCount();

    float HeightFor(int buttons) => BaseHeight + perBtnHeight * buttons;

    void Fold(bool open)
    {
        float from = Node.Area!.Height;
        float to = HeightFor(open ? GetChildCount() : UnOpenShowNum);
        float turned = Arrow.Node.Angle;
        folding?.Stop();
        folding = this.Tween(0.2f, share => (Node.Area.Height,
            Arrow.Node.Angle) = (float.Lerp(from, to, share), float.Lerp(turned, open ? 180 : 0, share)), Eases.OutQuad);
    }
}
