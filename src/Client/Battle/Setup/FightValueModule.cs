namespace ZovGame;

/// <summary>Something that adds to a creature's fight values.</summary>
public interface FightValueInterface
{
    double CalculateValue(BaseInfo baseinfo, FType ftype);
    /// <summary>The skills or buffs of this kind that it grants; null for none.</summary>
    List<int>? GetAttribIDList(BaseInfo baseinfo, FType ftype);
    /// <summary>Its single values, for the kinds that multiply; null for none.</summary>
    List<float>? GetAttribValueList(BaseInfo baseinfo, FType ftype);
    FType[] GetMask(BaseInfo baseinfo);
}

/// <summary>Sums what all providers give a creature. It keeps nothing: in a fight the creature does.</summary>
public sealed partial class FightValueModule : Module<FightValueModule>
{
    public readonly List<FightValueInterface> fightmodules = [];

    public override void Init() =>
        fightmodules.AddRange(PhysiqueModule.Instance, EquipModule.Instance, EquipTreeModule.Instance, SuitModule.Instance);

    public float CalculateValue(BaseInfo baseinfo, FType ftype)
    {
        float sum = 0;
        foreach (var provider in fightmodules) sum += (float)provider.CalculateValue(baseinfo, ftype);
        return sum;
    }

    public List<int> GetAttribIDList(BaseInfo baseinfo, FType ftype)
    {
        List<int> ids = [];
        foreach (var provider in fightmodules)
            if (provider.GetAttribIDList(baseinfo, ftype) is { } granted) ids.AddRange(granted);
        return ids;
    }

    public List<float> GetAttribValueList(BaseInfo baseinfo, FType ftype)
    {
        List<float> values = [];
        foreach (var provider in fightmodules)
            if (provider.GetAttribValueList(baseinfo, ftype) is { } granted) values.AddRange(granted);
        return values;
    }
}
