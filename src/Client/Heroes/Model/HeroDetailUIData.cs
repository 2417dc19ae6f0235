namespace ZovGame;

/// <summary>A hero's figures at one level and star, for the windows that show before and after side by side.</summary>
public struct HeroDetailUIData
{
    public RealHeroData rhdata;
    public Xint? maxLv;
    public BigInteger maxhp, atk, def, ceNum;

    /// <param name="info">The level and star at which the hero is measured.</param>
    public static HeroDetailUIData Of(RealHeroData hero, BaseInfo info)
    {
        return new()
        {
            rhdata = hero,
            maxhp = new(Value(FType.MAXHP) * (Value(FType.HP_P) + 1)),
            atk = new(Value(FType.ATK)),
            def = new(Value(FType.DEF)),
            ceNum = new RealHeroData { c = hero.c, level = info.Lv, s = info.star }.GetCE(),
        };

        float Value(FType kind) => FightValueModule.Instance.CalculateValue(info, kind);
    }
}
