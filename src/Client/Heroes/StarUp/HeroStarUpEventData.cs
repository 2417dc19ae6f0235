namespace ZovGame;

/// <summary>One star-up: who gains, who helps, and what it changes. The windows that ask and that celebrate read it.</summary>
public sealed class HeroStarUpEventData
{
    public HeroDetailUIData beforeData, afterData;
    public bool isResonance;
    public int upStarHeroId;
    public int[] matidarr = [HeroStarUpModule.Nobody, HeroStarUpModule.Nobody];
}
