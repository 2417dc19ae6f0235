/*
 * Lists the heroes with their equipment, one row each. Init starts MakeRows, which pauses after
 * every row so that the work is spread over many frames; until finish is true, peItemList holds
 * only part of the rows. The state of EQUIP_SHOW_FULL is kept in showsFull, so that rows made
 * after the notice can follow it. PersonalEquipItem draws a row from the ids of GetCreatureEquip,
 * where the first SuitModule.EquipLocalNum are the hero's own pieces and the rest are artifacts.
 */
namespace ZovGame;

/// <summary>The page of the heroes: the team first, then whoever has most of his own pieces. It makes one row a frame.</summary>
public sealed class PersonalEquipUI : Component
{
    /// <summary>
    /// Limits which creatures follow the team: only ids below this are listed. Team members are not
    /// tested against it.
    /// </summary>
    const int FirstMonster = 6200;

    public required Scroll Rows;
    public required PersonalEquipItem RowTemplate;

    bool showsFull;

    public List<PersonalEquipItem> peItemList { get; } = [];
    public bool finish { get; private set; }
    public Node Parent => Rows.Content!.Node;

    protected override Node Tree()
    {
        RowTemplate = Template.Make<PersonalEquipItem>();
        RowTemplate.Node.Active = false;
        return new(nameof(PersonalEquipUI), this, At.Fill(), new Group(), Rows = Skin.Scroll(At.Fill(), 18, RowTemplate));
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.EQUIP_SHOW_FULL, full => showsFull = (bool)full[0]);

    public void Init() => Run(MakeRows());

    /// <summary>
    /// Take leaves out the artifacts, which several heroes share, so only a hero's own pieces count
    /// for his rank.
    /// </summary>
    static int ExistEquips(int creature) => EquipModule.Instance.GetCreatureEquip(creature)
        .Take(SuitModule.EquipLocalNum).Count(EquipModule.Instance.CheckHave);

    IEnumerator<Wait> MakeRows()
    {
        int[] team = [.. DataModule.GetTeamCIDs().Where(id => id != 0)];
        var others = CreatureData.GetKeys().Where(id => id < FirstMonster).OrderByDescending(ExistEquips);
        // Union keeps the order of the first list and drops repeats: a team of 5, 3 with others 3,
        // 8, 5 gives 5, 3, 8. ToArray settles the order before the first pause, so a piece gained
        // meanwhile does not move anyone.
        foreach (int creature in team.Union(others).ToArray())
        {
            var row = RowTemplate.Copy(Parent);
            row.Node.Active = true;
            peItemList.Add(row);
            row.Init(creature);
            row.InTeamTag.Active = team.Contains(creature);
            // It was not there yet when the others were told.
            if (showsFull)
                foreach (var cell in row.Items) cell.ShowFull(true);
            yield return Wait.Frame;
        }
        finish = true;
    }
}

/// <summary>A hero with his three own pieces and, a little apart, the artifacts that he shares.</summary>
public sealed class PersonalEquipItem : Component
{
    const float Cell = 126, Step = 146, FirstCell = 200, ArtifactGap = 22;

    public required Image CIcon;
    public required Text Name;
    public required SingleEquipItem[] Items;
    public required Node InTeamTag;

    protected override Node Tree()
    {
        Items = [.. Enumerable.Range(0, 5).Select(slot => SingleEquipItem.Make(At.BottomLeft(Cell, Cell, LeftOf(slot), 20)))];
        return new(nameof(PersonalEquipItem), [this, At.Top(216, 0, 8), new Image { Sprite = Art.Kit("well") },
            Slot.Cameo(At.BottomLeft(156, 180, 20, 18), radius: 26,
                new Node("Portrait", At.Spot(Anchor.Bottom, 0, 0, y: 116), CIcon = Slot.Part(At.Centre(0, 0)))
                { Scale = new(0.82f, 0.82f, 1) }),
            Name = Skin.Label("", 38, At.TopLeft(430, 52, FirstCell, 10), align: 0),
            InTeamTag = new("InTeamTag", At.TopRight(276, 40, 30, 14), new RoundFill { Color = Lacquer.Leaf.Lip, Radius = 21 },
                Skin.Label("ui_belongings_in_team", 27, At.Inset(12, 0, 12), Color.White)),
            .. Items]);
    }

    public void Init(int creature)
    {
        var hero = CreatureData.Get(creature);
        CIcon.Sprite = SpriteResMgr.Instance.GetSprite(hero.BigIconPath);
        // The size comes from the sprite, so the sprite has to be set first.
        CIcon.TakeNativeSize();
        Name.Value = hero.Name;
        foreach (var (slot, cell) in Items.Index())
        {
            // A hero may have fewer than five ids. ElementAtOrDefault then gives 0, which stands
            // for an empty slot and hides its square.
            int id = EquipModule.Instance.GetCreatureEquip(creature).ElementAtOrDefault(slot);
            cell.Node.Active = id != 0;
            if (id != 0) cell.Init(id);
        }
    }

    /// <summary>
    /// With three own pieces the squares start at 200, 346, 492, 660 and 806. The gap between
    /// squares is 20, and 42 before the first artifact.
    /// </summary>
    static float LeftOf(int slot) => FirstCell + slot * Step + (slot < SuitModule.EquipLocalNum ? 0 : ArtifactGap);
}
