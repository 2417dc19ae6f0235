namespace ZovGame;

/// <summary>Something that adds to a creature's fight values.</summary>
public interface FightValueInterface
{
    double CalculateValue(BaseInfo baseinfo, FType ftype);
    List<int>? GetAttribIDList(BaseInfo baseinfo, FType ftype);
    List<float>? GetAttribValueList(BaseInfo baseinfo, FType ftype);
    FType[] GetMask(BaseInfo baseinfo);
}

/// <summary>Sums what all providers give a creature.</summary>
public sealed class FightValueModule : Module<FightValueModule>
{
    FightValueInterface[] providers = [];

    /// <summary>Tells whoever keeps a creature's sums which kinds to work out again.</summary>
    public event Action<int, FType[]>? Dirtied;

    public override void Init() => providers = [PhysiqueModule.Instance];

    public float CalculateValue(BaseInfo baseinfo, FType ftype) => providers.Aggregate(0f, (sum, provider) => sum + (float)provider.CalculateValue(baseinfo, ftype));

    public void SetDirty(int heroID, FType[] ftypes) => Dirtied?.Invoke(heroID, ftypes);
}
