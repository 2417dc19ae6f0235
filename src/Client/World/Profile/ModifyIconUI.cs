/*
 * Lets the player pick a portrait and saves it when the window is left. Init fills the album
 * through InitSelections, one PlayerIconItem for each creature up to LastHero, and scrolls to the
 * chosen one. The cards report a choice to SetTempIconPath, which only remembers it; HideUI,
 * reached through Leave, writes it to DataModule.
 */
namespace ZovGame;

/// <summary>The portraits of all heroes. Those who have joined lend the player their face; leaving saves the choice.</summary>
[Template("Prefabs/ui/ModifyIconUI")]
public sealed class ModifyIconUI : PaperSheet
{
    const int LastHero = 6199;
    /// <summary>
    /// Room above each row, as padding for the first and as gap for the others, because hats stand
    /// out over the card's top edge.
    /// </summary>
    const float Hat = 56;

    public required Node Content;
    public required Scroll Album;

    string tempIconPath = "";

    public Button mask => maskbtn;
    public Button backBtn => Cross;

    protected override (string, string)? Quip => ("hollis", "ui_avatar_quip");

    protected override Node Tree() => Frame("ui_avatar_title",
        Album = Skin.Scroll(At.Inset(30, 64, 30, 36), 0,
            Content = new("Portraits", At.Top(0),
                new Grid
                {
                    Cell = new(PortraitCard.Width, PortraitCard.Height),
                    Gap = new(28, Hat),
                    Padding = new(Top: Hat),
                    Columns = 4,
                    Align = 0.5f,
                    Fits = true
                })));

    public override void Init(object[] objects)
    {
        InitSelections();
        // The next line reads the chosen card's position, which needs the layout done first. With
        // that card at -900 in an album 800 high, Offset becomes 500 and the card lands in the
        // middle.
        Album.Content!.Node.Get<Stack>()!.Place();
        if (Node.Get<ToggleGroup>()!.Current is { } chosen) Album.Offset = -chosen.Node.Area!.Anchored.Y - Album.Node.Area!.Height / 2;
    }

    public void InitSelections()
    {
        var group = Node.Add<ToggleGroup>();
        var owned = DataModule.GetHeroDataDic().Values.Select(hero => hero.c).ToHashSet();
        // TakeWhile stops at the first id above 6199, so this counts on the heroes coming first
        // among the keys.
        foreach (int id in CreatureData.GetKeys().TakeWhile(id => id <= LastHero))
        {
            var cell = ObjTools.CreateFromTemplate(Content, PlayerIconItem.Path)!.Get<PlayerIconItem>()!;
            cell.Init(CreatureData.Get(id).BigIconPath, owned.Contains(id), this);
            cell._toggle.Group = group;
        }
    }

    public void SetTempIconPath(string iconPath) => tempIconPath = iconPath;

    public void HideUI()
    {
        if (tempIconPath is not ("" or "0"))
            EventModule.Instance.InOneUpload(() => DataModule.IconPath = tempIconPath);
        Hide();
    }

    protected override void Leave() => HideUI();
}
