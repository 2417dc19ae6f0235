namespace ZovGame;

/// <summary>The star-up that was confirmed last. The action and the windows that follow it read it here.</summary>
public sealed class HeroStarUpEventData
{
    public HeroDetailUIData beforeData, afterData;
    public bool isResonance;
    public int upStarHeroId;
    public int[] matidarr = [HeroStarUpModule.Nobody, HeroStarUpModule.Nobody];
}
