namespace ZovGame;

/// <summary>A hero's card in the errands' picker: gone while he is taken, masked when he does not fit.</summary>
public sealed class DisPatchSelectItem : Component
{
    int Level, TaskID;
    List<int> selectIDList = [];

    public int HeroID => Node.Get<HeroListItem>()!.HeroID;
    public Node SelectItem => Node.Find("Select")!;

    /// <summary>He was chosen when the picker opened.</summary>
    bool isSelect => selectIDList.Contains(HeroID);

    public void Init(int level, int taskId, List<int> selectIDs)
    {
        Level = level;
        TaskID = taskId;
        selectIDList = selectIDs;
        ShowItem();
        if (isSelect && Node.Active) Toggle();
    }

    public void Toggle() => NoticeTool.Broadcast(NoticeEnum.DISPATCH_SELECT, Node, Level, TaskID);

    void ShowItem()
    {
        var hero = DataModule.GetHeroData(HeroID)!;
        bool fits = new Wishes(DisPatchData.Get(TaskID)).Admits(hero);
        Node.Get<HeroItem>()!.ShowMask(!fits, hero.s);
        Node.Get<Button>()!.Interactable = fits;
        Node.Active = !hero.isDisPatch;
    }
}
