/*
 * Builds one row for each entry of Inks, whose index serves as the rarity throughout: it finds the
 * hero, the card, the name and the delay of the stars. Nothing is filled in later, so all content
 * comes from Tree and the creature table.
 */
namespace ZovFramework;

/// <summary>Explains the rarities: for each one hero on a card of its color, and the stars that he can reach.</summary>
[Template("Prefabs/ui/TipsSignFrame")]
public sealed class TipsSignFrame : Popup
{
    static readonly Color[] Inks = [Lacquer.Sky.Lip, Color.Hex(0x8345D6), Lacquer.Sun.Lip];

    public required Button CloseBtn;

    protected override (string, string?)? Quip => ("pepper", "ui_rarity_quip");

    protected override Node Tree()
    {
        var window = Frame("ui_rarity_title",
            new Node("Rarities", [At.Top(0, 0, 44), new Stack { Fits = true, Gap = 20 }, .. Inks.Select(Rarity)]),
            Skin.Paragraph("ui_rarity_text", 36));
        CloseBtn = Cross;
        return window;
    }

    protected override void Leave() => HideFrame(FrameEnum);

    /// <summary>
    /// Rarity 0 takes "card_1" but the text "EquipQua_0". The table must hold a hero of each
    /// rarity, or First throws.
    /// </summary>
    static Node Rarity(Color ink, int rare)
    {
        // The stars drawn are half of this hero's MaxStar, rounded down: 10 gives five.
        var hero = CreatureData.All.First(row => row.isHero && row.Rare == rare);
        return Skin.Well(At.Top(250),
            new Image { Sprite = Art.Kit($"card_{rare + 1}") }.On(At.Left(180, 24, 22), Skin.Figure(hero, At.Bottom(180, 16))),
            Skin.Label($"EquipQua_{rare}", 56, At.TopLeft(560, 76, 240, 40), ink, align: 0),
            new Node("Stars", [At.BottomLeft(570, 80, 236, 42), new Stack { Across = true, Gap = -3 },
                .. Enumerable.Range(0, hero.MaxStar / 2).Select(i => Star(i, rare))]));
    }

    /// <summary>
    /// Stars pop from left to right and row after row: index 3 of rarity 2 waits 0.2 + 0.24 + 0.12
    /// = 0.56 seconds.
    /// </summary>
    static Node Star(int index, int rare) => new("Star", At.Centre(80, 80),
        new Pop { Delay = 0.2f + rare * 0.12f + index * 0.04f }, Skin.Icon("star", At.Fill()));
}
