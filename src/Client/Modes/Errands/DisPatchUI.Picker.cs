/*
 * Runs the sheet on which heroes are chosen for one errand. AskWho sends a notice that reaches
 * GetPatchHeroInfo, which opens the sheet and starts dealing cards. Each card reports a tap by
 * another notice, and ChangeSelectInfo updates SelectList from it. SelectInfo closes the sheet and
 * gives the chosen IDs to DispatchItem.Answer.
 */
namespace ZovGame;

// The sheet over the page on which a party is picked by hand. It reserves nobody.
public sealed partial class DisPatchUI
{
    public required Node MaskBg, HeroParent;
    public required HeroItem ItemPrefab;
    public required WishRow Wanted;
    public required Text Task, Nobody;
    public required Button OkBtn, BackSelect;

    readonly List<DisPatchSelectItem> SelectList = [];
    List<int> HeroIDSortList = [];
    int LEVEL, SelectTaskID;
    /// <summary>
    /// The deal in progress. It is stopped before a new one starts and when the sheet closes, so
    /// two deals never fill HeroParent together.
    /// </summary>
    Routine? dealing;

    /// <summary>
    /// Built anew at each read, in the order in which the cards were chosen.
    /// </summary>
    List<int> HeroIdList => SelectList.ConvertAll(cell => cell.HeroID);

    public static void AskWho(int slotNumber, int taskID, List<int> chosen) =>
        NoticeTool.Broadcast(NoticeEnum.DISPATCH_SHOWHERO, slotNumber, taskID, chosen);

    /// <summary>
    /// The values of a notice start at index 0, unlike those of Init. SelectTaskID must be set
    /// before the deal starts, because the deal sorts by it.
    /// </summary>
    public void GetPatchHeroInfo(object[] objects)
    {
        SelectList.Clear();
        MaskBg.Active = true;
        SelectTaskID = (int)objects[1];
        ShowItemUIInfo(DisPatchData.Get(SelectTaskID));
        dealing?.Stop();
        dealing = Run(CreatHeroItem((int)objects[0], (List<int>)objects[2]));
    }

    /// <summary>
    /// Leaves out the heroes of the team. Those away on errands stay in the list, and their cards
    /// hide themselves. Each ID must belong to an existing hero.
    /// </summary>
    public static List<int> SortList(List<int> list, int TaskID)
    {
        var bench = list.Except(DataModule.GetTeamList()).Select(id => DataModule.GetHeroData(id)!);
        return [.. new Wishes(DisPatchData.Get(TaskID)).BestFirst(bench).Select(hero => hero.id)];
    }

    public void ChangeSelectInfo(object[] objects)
    {
        var cell = ((Node)objects[0]).Get<DisPatchSelectItem>()!;
        // Remove comes first, so a tap on a chosen card only takes it out. With People at 3 and
        // three chosen, a tap on a fourth card changes nothing.
        if (!SelectList.Remove(cell) && SelectList.Count < DisPatchData.Get((int)objects[2]).People) SelectList.Add(cell);
        cell.SelectItem.Active = SelectList.Contains(cell);
        SetParentUI(HeroIdList);
    }

    public void SelectInfo(bool isOK)
    {
        dealing?.Stop();
        // Cleared before HeroIdList is read below, so a cancel answers with an empty list.
        if (!isOK) SelectList.Clear();
        DispatchItem.Answer(isOK, HeroIdList, LEVEL, SelectTaskID);
        MaskBg.Active = false;
    }

    Node Picker() => MaskBg = new(nameof(MaskBg), At.Fill(),
        new RoundFill { Color = Hues.Shade, Radius = 0 }.On(At.Fill()),
        Skin.Paper(At.Inset(40, 316, 40, 104),
            Skin.TitlePlate(Skin.Title("ui_errands_choose", 48, At.Centre(0, 70, 0, 5))),
            Skin.Well(At.Top(190, 76, 28), Task = Skin.Words("", 40, At.Inset(32, 12, 340, 12), align: 0),
                Wanted = WishRow.Make(At.TopRight(300, 146, 24, 22), 84)),
            Skin.Well(At.Inset(28, 284, 28, 204)),
            Skin.Scroll(At.Inset(28, 290, 28, 208), 0, new Node("Room", At.Top(Card.HatRoom)),
                HeroParent = new(nameof(HeroParent), At.Top(0),
                    new Grid { Cell = new(Card.Width, Card.Height), Gap = new(24, 52), Columns = 4, Align = 0.5f, Fits = true }),
                new Node("Room", At.Top(Card.HatRoom))),
            ItemPrefab = HeroListItem.Cell(),
            Nobody = Skin.Words("Dispatch009", 42, At.Centre(760, 200), Hues.Quiet),
            Skin.Row(At.Bottom(124, 52), 32,
                BackSelect = Skin.Key("cancel", Lacquer.Sky, At.Centre(380, 124)),
                OkBtn = Skin.Key("OK", Lacquer.Sun, At.Centre(380, 124)))))
    { Active = false };

    void ShowItemUIInfo(DisPatchData DataInfo)
    {
        Task.Value = DataInfo.MultilingualDescription;
        Wanted.Show(DataInfo);
    }

    /// <summary>One card a frame, so that a long bench opens as fast as a short one.</summary>
    IEnumerator<Wait> CreatHeroItem(int level, List<int> selectIDList)
    {
        LEVEL = level;
        ObjTools.ClearChild(HeroParent);
        HeroIDSortList = [.. DataModule.GetHeroDataDicOrder1().Values.Select(hero => hero.id)];
        var heroes = SortList(HeroIDSortList, SelectTaskID);
        // TrueForAll also holds for an empty list, so the text appears both when nobody is on the
        // bench and when the whole bench is away.
        Nobody.Node.Active = heroes.TrueForAll(id => DataModule.GetHeroData(id)!.isDisPatch);
        // On a slow line a dismissal or a star-up may take a hero whose turn is still to come.
        foreach (int id in heroes.Where(id => DataModule.GetHeroData(id) != null))
        {
            // The order of the steps below matters. cell.Init comes last because it reads the
            // hero's ID through HeroListItem, may hide the card that was just activated, and
            // toggles a hero who was already chosen.
            var card = ItemPrefab.Copy(HeroParent).Node;
            var cell = card.Add<DisPatchSelectItem>();
            var hero = card.Add<HeroListItem>();
            card.Active = true;
            hero.Init(id);
            hero.InitBtnClick((_, _) => cell.Toggle());
            cell.Init(LEVEL, SelectTaskID, selectIDList);
            yield return Wait.Frame;
        }
    }

    void SetParentUI(List<int> HeroIDListInfo) => Wanted.Light(HeroIDListInfo.ConvertAll(id => DataModule.GetHeroData(id)!));
}
