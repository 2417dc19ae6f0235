/*
 * Lets the player put together a party for one idle slot, and broadcasts the result through
 * DispatchItem.Answer. Open notes the slot and the task, shows the sheet and starts the coroutine
 * that lays out the cards. A press on a card and the restoring of an earlier choice both go
 * through Toggle, whose notice comes back to ChangeSelectInfo, where cards enter and leave
 * SelectList. SelectInfo sends the ids and hides the sheet.
 */
namespace ZovGame;

/// <summary>The sheet over the errands' page on which a party is picked by hand. It reserves nobody.</summary>
public sealed class ErrandPicker : Component
{
    public required WishRow Wanted;
    public required Text Task, Nobody;
    public required Node HeroParent;
    public required Button OkBtn, BackSelect;

    /// <summary>
    /// The chosen cards in the order of picking, which is also the order in which the heroes take
    /// their seats on the note.
    /// </summary>
    readonly List<HeroListItem> SelectList = [];
    int LEVEL, SelectTaskID;

    List<int> HeroIdList => SelectList.ConvertAll(cell => cell.HeroID);

    protected override Node Tree() => new("MaskBg", this, At.Fill(),
        new RoundFill { Color = Hues.Shade, Radius = 0 }.On(At.Fill()),
        Skin.Paper(At.Inset(40, 316, 40, 104),
            Skin.TitlePlate(Skin.Title("ui_errands_choose", 48, At.Centre(0, 70, 0, 5))),
            Skin.Well(At.Top(190, 76, 44), Task = Skin.Words("", 40, At.Inset(32, 12, 340, 12), align: 0),
                Wanted = WishRow.Make(At.TopRight(300, 146, 24, 22), 84)),
            Skin.Scroll(At.Inset(44, 290, 44, 200), 0, new Node("Room", At.Top(Card.HatRoom)),
                HeroParent = new(nameof(HeroParent), At.Top(0),
                    new Grid { Cell = new(Card.Width, Card.Height), Gap = new(22, 52), Columns = 4, Align = 0.5f, Fits = true }),
                new Node("Room", At.Top(Card.HatRoom))),
            Nobody = Skin.Words("Dispatch009", 42, At.Centre(760, 200), Hues.Quiet),
            Skin.Row(At.Bottom(124, 52), 32,
                BackSelect = Skin.Key("cancel", Lacquer.Plum, At.Centre(380, 124)), OkBtn = Skin.Key("OK", Lacquer.Sun, At.Centre(380, 124)))))
    { Active = false };

    protected override void WhenCreated()
    {
        OkBtn.Clicked += () => SelectInfo(isOK: true);
        BackSelect.Clicked += () => SelectInfo(isOK: false);
    }

    protected override void WhenEnabled() => this.Listen(NoticeEnum.DISPATCH_SELECT, ChangeSelectInfo);

    public void Open(int slotNumber, int taskID, List<int> chosen)
    {
        var task = DisPatchData.Get(taskID);
        LEVEL = slotNumber;
        SelectTaskID = taskID;
        SelectList.Clear();
        // Must come before Run: the sheet listens only while it is enabled, and restoring the
        // earlier choice relies on that notice.
        Node.Active = true;
        Task.Value = task.MultilingualDescription;
        Wanted.Show(task);
        Run(CreatHeroItem(new(task), chosen));
    }

    public void ChangeSelectInfo(object[] objects)
    {
        var cell = ((Node)objects[0]).Get<HeroListItem>()!;
        // A chosen card is taken out; another is added only while there is room. If the task takes
        // 3 and 3 are chosen, a fourth press changes nothing.
        if (!SelectList.Remove(cell) && SelectList.Count < DisPatchData.Get((int)objects[2]).People) SelectList.Add(cell);
        cell.Selected = SelectList.Contains(cell);
        Wanted.Light(HeroIdList.ConvertAll(id => DataModule.GetHeroData(id)!));
    }

    public void SelectInfo(bool isOK)
    {
        // Cancelling sends false with an empty list, which DispatchItem.UpdateUI ignores.
        DispatchItem.Answer(isOK, isOK ? HeroIdList : [], LEVEL, SelectTaskID);
        Node.Active = false;
    }

    /// <summary>One card a frame, so that a long bench opens as fast as a short one.</summary>
    IEnumerator<Wait> CreatHeroItem(Wishes wishes, List<int> chosen)
    {
        // Goes through a copy, as destroying a child can change the list being walked.
        foreach (var old in HeroParent.Children.ToArray()) old.Destroy();
        // The slot's earlier choice appears here only because OpenPicker released it beforehand.
        List<RealHeroData> heroes = [.. wishes.BestFirst(Wishes.Bench().Where(hero => !hero.isDisPatch))];
        Nobody.Node.Active = heroes.Count == 0;
        foreach (var hero in heroes)
        {
            var card = HeroListItem.Cell();
            var cell = card.Node.Add<HeroListItem>();
            card.Node.Parent = HeroParent;
            card.Node.Active = true;
            cell.Init(hero.id);
            cell.InitBtnClick((node, _) => Toggle(node));
            // Heroes who don't fit are still shown, after those short of no stars, but masked and
            // without a working key.
            card.ShowMask(!wishes.Admits(hero), hero.s);
            card.Node.Get<Button>()!.Interactable = wishes.Admits(hero);
            if (chosen.Contains(hero.id)) Toggle(card.Node);
            yield return Wait.Frame;
        }
    }

    void Toggle(Node cell) => NoticeTool.Broadcast(NoticeEnum.DISPATCH_SELECT, cell, LEVEL, SelectTaskID);
}
