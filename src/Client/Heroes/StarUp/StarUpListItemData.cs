namespace ZovGame;

public enum StarUpItemState { Normal, Mask, SelectStarUp, SelectMat, SelectMat2 }

/// <summary>One hero in the list of the star-up screen.</summary>
public sealed class StarUpListItemData(int heroId)
{
    public bool redpoint;
    public StarUpItemState state;
    public int index;
    public int heroId = heroId;

    public RealHeroData? HeroData => DataModule.GetHeroData(heroId);
}
