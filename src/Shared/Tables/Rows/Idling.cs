/// <summary>A boost stage of the gold machine.</summary>
public sealed class MachineData : Row<int, MachineData>
{
    public int ActiveID;
    public Xfloat Multiple;
    public string MultiText;
    public Xfloat Fulltime;
    public Xint ColorID;
    public Xfloat OneActiveTime;
    public string JumpSoundKey, ClickSoundKey;
}

/// <summary>An errand for heroes; Time is in minutes.</summary>
public sealed class DisPatchData : Row<int, DisPatchData>
{
    public int TaskID;
    public Xint Bg;
    public string Grade, Name;
    public Xint PropType, PropsNum, RequiredStars;
    public Xint[] RequiredElement, RequiredOccupation;
    public Xint Heroes, Time, People;
    public string MultilingualDescription;
}

/// <summary>A node on a branch of the egg tree.</summary>
public sealed class TreeData : Row<int, TreeData>
{
    public int TreeID;
    public Xint NextID;
    public string Name;
    public Xint BuffID;
    public string ChapterIcon, Icon;
    public Xint Level1;
    public Xfloat Percent;
    public Xint NeedEgg, AddEgg;
}
