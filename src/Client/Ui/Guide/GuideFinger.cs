namespace ZovFramework;

/// <summary>
/// A glove that taps on the guide's target, and a slip of paper that says why. Both keep to the side on which the screen has room.
/// </summary>
[Template("Prefabs/ui/guide_finger")]
public sealed class GuideFinger : Component
{
    const float Beat = 1.1f, Entrance = 0.3f, Glove = 190, Lean = 24, Gap = 70, Legroom = 520;
    /// <summary>In the opening Rhea stands below the machine, and the slip lies below her.</summary>
    const float RheasRoom = 400;
    /// <summary>In the line-up the cards of those who go lie above the key.</summary>
    const float CardsRoom = 166;
    /// <summary>Between the fight key at home and the words below it.</summary>
    const float NarrowGap = 26;

    public required Group Whole;
    public required RoundFill Rim, Ripple;
    public required Node Arm, Slip;
    public required Image Hand;
    public required TextEx Words;

    ZovMaskManager overlay = null!;
    double since;
    int said;

    protected override Node Tree() => new("guide_finger", this, At.Centre(0, 0), Whole = new Group { Clickable = false },
        Rim = new RoundFill { Color = Color.None, Line = 7, Radius = GuideHighlightMask.Radius }.On(At.Fill(-GuideHighlightMask.Margin)),
        Slip = Skin.Paper(At.Centre(900, 0), new Stack { Fits = true, Padding = new(Top: 40, Bottom: 48) }, Words = Skin.Paragraph()),
        Arm = new("Arm", At.Centre(0, 0),
            Ripple = new RoundFill { Color = Color.None, Line = 8, Radius = Glove }.On(At.Centre(0, 0)),
            Hand = Skin.Icon("hand", new Area { SizeDelta = new(Glove), Pivot = new(0.48f, 0.92f) })));

    protected override void WhenEnabled()
    {
        overlay = Node.GetAbove<ZovMaskManager>()!;
        since = Clock.Real;
        Whole.Alpha = 0;
    }

    protected override void LateInFrame()
    {
        double age = Clock.Real - since;
        float arrived = ((float)age).Between(0, Entrance);
        var target = overlay.mask.touchRect.Size;
        var room = overlay.Node.Area!.Size / 2;
        var at = Node.Area!.Anchored;
        Node.Area.Size = target;
        Whole.Alpha = Eases.OutCubic(arrived);

        int step = overlay.logicID;
        // The band stands right above the key.
        bool wordsBelow = step is GuideStep.Fight or GuideStep.FightAgain;

        // It comes from the lower right, unless it would hang over an edge of the screen there.
        var side = new Vector2(at.X + target.X / 4 + Glove > room.X ? -1 : 1, wordsBelow || at.Y - target.Y / 4 - Glove < -room.Y ? 1 : -1);
        Arm.Area!.Anchored = side * target / 4;
        if (wordsBelow) Arm.Area.Anchored += new Vector2(0, target.Y / 4);
        Arm.Scale = new(side.X, -side.Y, 1);
        Tap((float)(age / Beat % 1));

        Say(step);
        // Below if it can be: whom the words are about mostly stands above his button.
        float up = wordsBelow || at.Y - target.Y / 2 - Legroom > -room.Y ? -1 : 1;
        float clear = Math.Max(target.Y / 2 + Gap, up == side.Y ? target.Y / 4 + Glove + Gap / 2 : 0);
        if (wordsBelow) clear = target.Y / 2 + NarrowGap;
        if (step is >= GuideStep.FirstTouch and <= GuideStep.ThirdTouch) clear += RheasRoom;
        if (step == GuideStep.LineUp) clear += CardsRoom;
        Slip.Area!.Anchored = new(-at.X, up * (clear + Slip.Area.Height / 2 - 40 * (1 - Eases.OutBack(arrived))));
    }

    /// <summary>A quick press, a ring where it lands, and a slow way back.</summary>
    void Tap(float share)
    {
        float lifted = 1 - Eases.InQuad(share.Between(0.12f, 0.3f)) + Eases.InOut(share.Between(0.42f, 0.95f));
        float spread = share.Between(0.3f, 0.85f);
        Hand.Node.Area!.Anchored = new Vector2(20, -44) * lifted;
        Hand.Node.Angle = Lean - 8 * lifted;
        Hand.Node.Scale = new(new(0.9f + 0.1f * lifted), 1);
        float glow = spread > 0 ? 1 - spread : 0;
        Ripple.Node.Area!.Size = new(30 + 130 * Eases.OutCubic(spread));
        Ripple.LineColor = Color.White.WithAlpha(glow);
        Rim.LineColor = Lacquer.Sun.Face.Mix(Color.White, 0.7f * glow);
    }

    void Say(int step)
    {
        if (said == step) return;
        said = step;
        Words.Value = string.Format(TextEx.Translate($"ui_guide_{step}", ""), LocalModule.Local(ExplorePages.Newest));
        Slip.Active = Words.Value != "";
    }
}
