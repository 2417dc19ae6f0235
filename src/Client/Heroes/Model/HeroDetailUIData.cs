namespace ZovGame;

/// <summary>A hero's figures at one level and star, for the windows that show before and after side by side.</summary>
public struct HeroDetailUIData
{
    public RealHeroData rhdata;
    public Xint? maxLv;
    public BigInteger maxhp, atk, def, ceNum;
}
