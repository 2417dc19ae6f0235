/*
 * Draws the seaside with the shelf of bottles, and supplies the Seaside view and the Bottle that
 * the other mail windows use too. Show receives the visible letters and sets bottles, crab and
 * remark from them, while EachFrame moves the crab. A Bottle keeps its state in the cork's
 * visibility, and Uncork plays the flight first and changes that state only when it is over.
 */
namespace ZovGame;

/// <summary>Corky at the shore, with a bottle on her shelf for each letter, or the crab when there is none.</summary>
public sealed class BottleShelf : Component
{
    /// <summary>
    /// Letters after the sixth get no bottle here.
    /// </summary>
    const int Places = 6;
    const float ShelfTop = 92;

    public static readonly Color Sea = Color.Hex(0x4BA8F0);

    public required Bottle[] Bottles;
    public required Image Crab;
    public required Text Remark;

    protected override Node Tree()
    {
        Bottles = [.. Enumerable.Range(0, Places).Select(place =>
            Bottle.Of(At.Spot(Anchor.BottomLeft, 90, 160, x: 346 + 100 * place, y: ShelfTop + 74), true))];
        var shore = Seaside(At.Top(420, 84, 40), 190,
        [
            new RoundFill { Color = Color.Hex(0xF7DFA5), Radius = 60, Line = 5 }.On(At.Bottom(130, -60, -40)),
            Plank(At.BottomLeft(26, 70, 340, 14)), Plank(At.BottomLeft(26, 70, 820, 14)), Plank(At.BottomLeft(620, 28, 284, ShelfTop - 28)),
            Skin.Figure("big/corky", At.Spot(Anchor.BottomLeft, 300, 340, x: 130, y: 200)),
            .. Bottles,
            Crab = Skin.Picture(Art.Picture("Images/market/crab"), At.Spot(Anchor.BottomLeft, 208, 152, x: 590, y: ShelfTop + 58))
                .Swaying(5, 0.7f),
            Skin.Aside(At.TopLeft(620, 96, 262, 22), new Pop { Delay = 0.4f },
                Remark = Skin.Words("", 32, At.Inset(24, 6, 24, 6))),
        ]);
        // Seaside builds its own node, so this component has to be added to it afterwards.
        shore.Add(this);
        return shore;

        static RoundFill Plank(Area at) => new RoundFill { Color = Color.Hex(0xC98A5A), Radius = 8, Line = 5 }.On(at);
    }

    /// <summary>
    /// The crab walks between 420 and 760, about 7.9 seconds there and back. Only X is replaced, so
    /// its height stays as Tree set it.
    /// </summary>
    protected override void EachFrame() =>
        Crab.Node.Area!.Anchored = Crab.Node.Area.Anchored with { X = 590 + 170 * (float)Math.Sin(Clock.Real * 0.8) };

    /// <summary>A framed view of sky and sea, with something in front of it.</summary>
    public static Node Seaside(Area at, float horizon, params ReadOnlySpan<Thing?> content) =>
        new("Seaside", at, new RoundFill { Color = Lacquer.Ink, Radius = 34 },
            new Node("View",
            [
                At.Fill(5), new Mask { Radius = 29 },
                new Wall { Top = Color.Hex(0x8FD3F7), Low = Color.Hex(0xFFF1D6), Pattern = WallPattern.Dots }.On(At.Fill()),
                new RoundFill { Color = Lacquer.Sun.Light, Radius = 99 }.On(At.BottomRight(150, 150, 70, horizon - 60)),
                new RoundFill { Color = Sea }.On([At.Bottom(horizon), .. Enumerable.Range(0, 7).Select(Ripple)]),
                .. content,
            ]));

    public void Show(List<Mail> mails)
    {
        Crab.Node.Active = mails.Count == 0;
        Remark.Value = mails.Count == 0 ? "ui_mail_crab" : "ui_mail_quip";
        foreach (var (place, bottle) in Bottles.Index())
        {
            bottle.Node.Active = place < mails.Count;
            // Past the end of the list the element is null, which fails the pattern, so a bottle
            // without a letter counts as open and is hidden anyway.
            bottle.Corked = mails.ElementAtOrDefault(place) is { USED: false };
        }
    }

    /// <summary>
    /// The product is taken before the remainder, so places 0, 1, 2 give 0, 2, 1 and the ripples
    /// lie at 18, 66 and 42, then repeat.
    /// </summary>
    static RoundFill Ripple(int place) =>
        new RoundFill { Color = Color.White.Fade(0.55f), Radius = 4 }.On(At.TopLeft(60, 7, 24 + 128 * place, 18 + place * 2 % 3 * 24));
}

/// <summary>A bottle of the post: corked with its letter inside, or open and empty.</summary>
public sealed class Bottle : Component
{
    public required Image Glass, Cork;

    /// <summary>
    /// The cork's visibility is the state itself. Set it through here, since the setter also
    /// changes the glass picture to match.
    /// </summary>
    public bool Corked
    {
        get => Cork.Node.Active;
        set
        {
            Cork.Node.Active = value;
            Glass.Sprite = Art.Picture(value ? "Images/market/bottle_full" : "Images/market/bottle_empty");
        }
    }

    public static Bottle Of(Area at, bool corked)
    {
        float cork = at.SizeDelta.X * 0.54f;
        var bottle = new Bottle
        {
            Glass = Skin.Picture(null, At.Fill()),
            Cork = Skin.Picture(Art.Picture("Images/market/cork"), At.Spot(Anchor.Top, cork, cork)),
        };
        // The glass was made without a picture, and this gives it the first one.
        bottle.Corked = corked;
        return bottle.On(at, bottle.Cork, bottle.Glass);
    }

    /// <summary>
    /// Does nothing for an open bottle, so callers need not check. Corked still reads true while
    /// the cork flies.
    /// </summary>
    public void Uncork()
    {
        if (!Corked) return;
        AudioModule.Instance.Sound_Custom("cork_pop");
        this.Tween(0.7f, share =>
        {
            // The rise takes the first 0.6 of the time and the fall begins at 0.4, so they overlap
            // and the cork turns over without a stop.
            float height = 60 * Eases.Hump(share.Between(0, 0.6f)) - 200 * Eases.InQuad(share.Between(0.4f, 1));
            Cork.Node.Area!.Anchored = new(300 * share, height);
            Cork.Node.Angle = -540 * share;
            float squash = 0.16f * Eases.Hump(share.Between(0, 0.3f));
            // What the glass gains in width it loses in height: a squash of 0.16 gives 1.16 by
            // 0.84.
            Glass.Node.Scale = new(1 + squash, 1 - squash, 1);
        }, then: () => Corked = false, real: true);
    }
}
