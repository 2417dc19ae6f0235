namespace ZovGame;

/// <summary>The door to a side mode: a view of its country with those who live there, its name, and a lock while it is shut.</summary>
public sealed class ExploreCard : Button
{
    const int Cards = 7;
    const float SignX = 104, WordsX = 196, WordsWidth = 600, RemarkWidth = 456;

    public required Redpoint redpoint;
    public required Node ButtonLock, LockPos, Sign;
    public required Text Remark;

    /// <param name="place">Counted from the top.</param>
    /// <param name="name">Of its sign, its view and its remark.</param>
    /// <param name="residents">Figures of the <see cref="Cast"/>, from the right.</param>
    public static ExploreCard Make(int place, int page, string name, Lacquer lacquer, string redPath, params string[] residents)
    {
        var at = new Area
        {
            AnchorMin = new(0, 1 - (place + 1f) / Cards),
            AnchorMax = new(1, 1 - (float)place / Cards),
            SizeDelta = new(-60, -12),
        };
        var lockPos = Skin.Icon("lock", At.Spot(Anchor.Left, 124, 124, x: SignX)).Named(nameof(LockPos)).Node;
        var card = new ExploreCard
        {
            redpoint = Skin.Dot(redPath),
            LockPos = lockPos,
            ButtonLock = new(nameof(ButtonLock), At.Fill(),
                new RoundFill { Color = Hues.Night.Fade(0.62f), Catches = false }, lockPos)
            { Active = false },
            Sign = Skin.Icon(name, At.Spot(Anchor.Left, 132, 132, x: SignX)).Swaying(3, 3 + place * 0.3f).Node,
            Remark = Skin.Words("ui_explore_" + name, 30,
                At.Spot(Anchor.Left, RemarkWidth, 80, x: WordsX + RemarkWidth / 2, y: -40), Color.White, 0),
        };
        card.Remark.AlignY = 0;
        card.Remark.Balanced = true;
        return card.On(at, new Plate { Lacquer = lacquer, Radius = 44, Lip = 12, Gloss = false }, Skin.Click(),
            new Node("View", [At.Inset(14, 14, 14, 24), new Mask { Radius = 30 },
                new Image { Sprite = Art.Picture("Images/explore/card_" + name), Catches = false }.On(At.Fill()),
                .. residents.Select(Resident), card.Sign, card.ButtonLock,
                Skin.Title(SpTaskUIData.Get(page).Title, 52,
                    At.Spot(Anchor.Left, WordsWidth, 70, x: WordsX + WordsWidth / 2, y: 38), align: 0),
                card.Remark]),
            new RoundFill { Color = Color.None, Radius = 30, Line = 4, Catches = false }.On(At.Inset(13, 13, 13, 23)),
            card.redpoint);
    }

    /// <summary>The lock takes the place of the sign.</summary>
    public void ShowLock(bool shut)
    {
        ButtonLock.Active = shut;
        Sign.Active = !shut;
    }

    static Showcase Resident(string name, int place) =>
        Residents.Fitted(name, At.Spot(Anchor.BottomRight, 150, 150, x: -84 - 128 * place, y: 84));
}
