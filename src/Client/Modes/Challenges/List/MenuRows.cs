/*
 * Cards that lead from one page of the challenge list to another. Init fills a card from its table
 * row and gives its button a handler that switches to the row's next page. SpTaskItem1 also shows
 * pictures, the tries left and a red point, and always lets the player through; SpTaskItem2 checks
 * the tries first.
 */
namespace ZovGame;

/// <summary>A card with a picture that leads to another page of the list.</summary>
[Template("Prefabs/ui/SpTaskItem1")]
public sealed class SpTaskItem1 : Component, ISpTaskItem
{
    public required Text Title, RewardText, LeftTimeText;
    public required Image IconImage, RewardImage;
    public required Button Button;
    public required Redpoint redpoint;

    protected override Node Tree() => new(nameof(SpTaskItem1), this, At.Top(250, 0, 24),
        Button = new(), new Plate { Gloss = false }, Skin.Click(),
        new Node("View", At.Spot(Anchor.Left, 400, 200, x: 222, y: 5), new Mask { Radius = 22 }, IconImage = Skin.Picture(null, At.Fill())),
        Title = Skin.Label("", 44, At.Inset(446, 24, 24, 160), align: 0),
        RewardImage = Skin.Picture(null, At.Spot(Anchor.Left, 64, 64, x: 478)),
        RewardText = Skin.Words("", 34, At.Inset(524, 96, 24, 96), align: 0),
        LeftTimeText = Skin.Label("", 32, At.Inset(446, 164, 24, 34), Hues.Quiet, align: 0),
        redpoint = Skin.Dot(""));

    /// <summary>
    /// The row must bring two texts and two pictures: the title and its image first, the reward
    /// second.
    /// </summary>
    public bool Init(SpTaskItemData data)
    {
        int counter = data.DayCountLimitIndex;
        Title.Value = data.Texts[0];
        RewardText.Value = data.Texts[1];
        IconImage.Sprite = Art.Picture(data.Images[0]);
        RewardImage.Sprite = Art.Picture(data.Images[1]);
        // The card's daily counter decides which red point it follows. A counter that belongs to
        // none of these three modes, such as that of the errands, gets the empty path.
        redpoint.UpdatePath(counter == ExtraTry.Gold.Tries ? "bottom.explore.gold"
            : counter == ExtraTry.Diamond.Tries ? "bottom.explore.diamond"
            : counter == ExtraTry.Egg.Tries ? "bottom.explore.egg" : "");
        // Without a daily counter the line keeps the empty text from Tree.
        if (counter != 0) LeftTimeText.Value = ExtraTry.LeftToday(counter);
        Button.Clicked += () => TriesPage.SwitchTo(data.NextPage);
        // A card is never the next level to win, which is what true means for a level row.
        return false;
    }
}

/// <summary>A plain card that leads to another page of the list while tries are left.</summary>
[Template("Prefabs/ui/SpTaskItem2")]
public sealed class SpTaskItem2 : Component, ISpTaskItem
{
    public required Text Title, RewardText;
    public required Button Button;

    protected override Node Tree() => new(nameof(SpTaskItem2), this, At.Top(160, 0, 24),
        Button = new(), new Plate { Gloss = false }, Skin.Click(),
        Title = Skin.Label("", 44, At.Top(62, 18, 40), align: 0),
        RewardText = Skin.Words("", 34, At.Top(50, 80, 40), Hues.Quiet, align: 0),
        Skin.Icon("chevron_right", At.Spot(Anchor.Right, 72, 72, x: -64, y: 5)));

    /// <summary>
    /// Fills the two texts and wires the button. The result is false because a card is no level.
    /// </summary>
    public bool Init(SpTaskItemData data)
    {
        Title.Value = data.Texts[0];
        RewardText.Value = data.Texts[1];
        Button.Clicked += () =>
        {
            // Counted at the press, so a card built while tries were left still refuses once they
            // are used up. A row whose counter reads 0 shows the tip and stays on this page.
            if (TimeLeftCountModule.Instance.GetCount(data.DayCountLimitIndex) < 1) ZovFrame.ShowTips("TIPS", "no_challenge_times");
            else TriesPage.SwitchTo(data.NextPage);
        };
        return false;
    }
}
