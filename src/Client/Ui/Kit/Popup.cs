namespace ZovFramework;

/// <summary>A paper over the dimmed screen, with a title plate and a cross. Such a window is its content and nothing else.</summary>
public abstract class Popup : ZovFrame
{
    public required TextEx title;
    public required Button Cross, maskbtn;

    /// <summary>False takes the cross away and lets a tap beside the paper do nothing.</summary>
    protected bool Closable { set => Cross.Node.Active = maskbtn.Enabled = value; }

    /// <summary>
    /// Who of the band looks over the edge, and the key of the one dry sentence.
    /// The <see cref="Onlooker"/> below its node can be given another.
    /// </summary>
    protected virtual (string Who, string? Says)? Quip => null;

    /// <summary>What the cross and a tap beside the paper do.</summary>
    protected virtual void Leave() => Hide();

    /// <summary>The content in a column, on a paper as high as it needs. Rows take <c>At.Top(height)</c>.</summary>
    protected Node Frame(string titleKey, params ReadOnlySpan<Thing?> column) => Around(Skin.Paper(At.Centre(920, 0),
        [new Stack { Fits = true, Gap = 40, Padding = new(Bottom: 64) }, Head(titleKey), .. column]));

    /// <summary>The content where it says, on a paper of this height.</summary>
    protected Node Frame(string titleKey, float height, params ReadOnlySpan<Thing?> content) =>
        Frame(titleKey, At.Centre(920, height), content);

    protected Node Frame(string titleKey, Area paper, params ReadOnlySpan<Thing?> content) =>
        Around(Skin.Paper(paper, [.. content, Head(titleKey)]));

    Node Around(Node paper) => new(GetType().Name, this, At.Fill(), maskbtn = FrameClips.Shade(Leave), FrameClips.Panel(paper));

    Node Head(string titleKey)
    {
        Cross = Skin.IconKey("close", At.Spot(Anchor.TopRight, 96, 96, x: -44, y: -6), Lacquer.Coral, 22);
        Cross.Press = Leave;
        // A wide plate would cover the onlooker's chin.
        float widest = Quip == null ? 540 : 440;
        return new("Head", At.Top(60), Quip is var (who, says) ? Onlooker.Of(who, says) : null,
            Skin.TitlePlate(title = Skin.Title(titleKey, 48, At.Centre(0, 70, 0, 5)), widest), Cross);
    }
}

/// <summary>A pop-up that takes nearly the whole screen: lists, tabs, the bag.</summary>
public abstract class PaperSheet : Popup
{
    protected new Node Frame(string titleKey, params ReadOnlySpan<Thing?> content) => Frame(titleKey, At.Inset(40, 316, 40, 104), content);
}
