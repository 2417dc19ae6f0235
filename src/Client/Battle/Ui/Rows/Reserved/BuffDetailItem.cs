// There are no bonds, so no window lists them.

namespace ZovGame;

/// <summary>What a bond does, and the pictures of its members.</summary>
public sealed class BondageDecsData
{
    public string desc = "";
    public List<string> iconpaths = [];
}

/// <summary>A bond as a row of a column on paper: its members' faces, and as many lines as its words need.</summary>
public sealed class BuffDetailItem : Component
{
    const int MostMembers = 6;
    const float Face = 88, Margin = 20;

    public required Text DescText;
    public required Image[] IconImgs;

    public static BuffDetailItem Make(float margin = 0)
    {
        var row = new BuffDetailItem
        {
            DescText = Skin.Words("", 32, At.Top(0, Face + 2 * Margin, Margin), align: 0),
            IconImgs = [.. Enumerable.Range(0, MostMembers).Select(i =>
                Skin.Picture(null, At.TopLeft(Face, Face, x: Margin + i * (Face + 12), y: Margin)))],
        };
        foreach (var face in row.IconImgs) face.Node.Active = false;
        return row.On([At.Top(Face + 3 * Margin, 0, margin), new Image { Sprite = Art.Kit("well") }, .. row.IconImgs, row.DescText]);
    }

    public void Init(BondageDecsData data)
    {
        DescText.Value = data.desc;
        foreach (var (face, path) in IconImgs.Zip(data.iconpaths))
        {
            face.Node.Active = true;
            face.Sprite = CacheModule.Instance.LoadResources<Sprite>(path);
        }
        var words = DescText.Node.Area!;
        Node.Area!.Height += DescText.Needs.Y - words.Height;
        words.Height = DescText.Needs.Y;
    }
}
