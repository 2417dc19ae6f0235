namespace ZovGame;

/// <summary>A saved counter whose stages each pay once.</summary>
public sealed class RealCountTask
{
    public int ID;
    /// <summary>The count.</summary>
    public int C;
    /// <summary>1 for each stage that is claimed, 0 for the others.</summary>
    public int[] L = [];

    public CountTaskData data() => CountTaskData.Get(ID);
    public int FullCount() => data().FullCount;
    public int AfterTask() => data().AfterTaskID;
    public List<Xint> DropCountNums() => DataTools.Array2ListClearZero(data().DropCountNums);
    public List<Xint> DropIDs() => DataTools.Array2ListClearZero(data().DropIDs);
    public List<Xint> LimitIndexs() => DataTools.Array2ListClearZero(data().LimitIndexs);
}
