/*
 * Fills the page of artifacts. Init sorts the ids from EquipModule, cuts them into threes and
 * copies the hidden RowTemplate for each three. Every row has three niches, and each niche holds a
 * GlobalEquipItem, which passes the id on to its square and writes the name below it.
 */
namespace ZovGame;

/// <summary>The page of the artifacts, three in a row, the owned ones first.</summary>
public sealed class GlobalEquipUI : Component
{
    const int InARow = 3;

    public required Scroll Rows;
    public required Node RowTemplate;

    public Node Parent => Rows.Content!.Node;

    protected override Node Tree()
    {
        RowTemplate = new("Row", [At.Top(300), new Stack { Across = true, Gap = 18, Padding = new(Left: 10) },
            .. Enumerable.Range(0, InARow).Select(_ => Niche())]);
        RowTemplate.Active = false;
        return new(nameof(GlobalEquipUI), this, At.Fill(), new Group(), Rows = Skin.Scroll(At.Fill(), 18, RowTemplate));
    }

    public void Init()
    {
        // True sorts above false, and the sort is stable, so owned and missing artifacts each keep
        // the order in which GetGodEquip lists them.
        foreach (int[] three in EquipModule.Instance.GetGodEquip().OrderByDescending(EquipModule.Instance.CheckHave).Chunk(InARow))
        {
            var row = RowTemplate.Copy(Parent);
            row.Active = true;
            foreach (var (index, niche) in row.Children.Index())
            {
                // The last group may be short: seven artifacts give 3, 3 and 1, so the last row
                // hides two niches. The check also keeps three[index] within the array.
                niche.Active = index < three.Length;
                if (niche.Active) niche.GetBelow<GlobalEquipItem>()!.Init(three[index]);
            }
        }
    }

    static Node Niche()
    {
        var cell = GlobalEquipItem.Make(At.Spot(Anchor.Top, 168, 168, y: -110));
        return Skin.Well(At.Centre(308, 300), cell, cell.Name = Skin.Words("", 29, At.Bottom(80, 12, 14)));
    }
}

/// <summary>The square of an artifact, and its name.</summary>
public sealed partial class GlobalEquipItem : Component
{
    public required SingleEquipItem Cell;
    /// <summary>Stands elsewhere in the window, if it is wanted.</summary>
    public Text? Name;

    public static GlobalEquipItem Make(Area at)
    {
        var cell = SingleEquipItem.Make(at);
        return cell.Node.Add(new GlobalEquipItem { Cell = cell });
    }

    public void Init(int id)
    {
        Cell.Init(id);
        Name?.Value = EquipData.Get(id).Name;
    }
}
