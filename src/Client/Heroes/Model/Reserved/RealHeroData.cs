// What nothing asks of a hero.

namespace ZovGame;

public sealed partial class RealHeroData
{
    public float HPScale() => Row.HPScale;
    public float ATKScale() => Row.ATKScale;
    public float DEFScale() => Row.DEFScale;

    /// <summary>
    /// CanLevelUp tests the level limit before any cost, so gold and dust play no part; below the
    /// highest star a full level gives NeedsStar, hence false.
    /// </summary>
    public bool isMaxLv() => HeroModule.Instance.CanLevelUp(id, 1) == HeroModule.AtTheTop;
    /// <summary>
    /// Nothing is saved, and the level stays.
    /// </summary>
    public BaseInfo GetBaseInfoNextStar() => Identity(l, s + 1);

    public RealHeroData GetCopy() => new()
    {
        id = id,
        c = c,
        s = s,
        l = l,
        isResonance = isResonance,
        isCrystalSacrifice = isCrystalSacrifice,
    };
}
