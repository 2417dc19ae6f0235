namespace ZovGame;

/// <summary>What an errand asks of its party, and who fits.</summary>
public sealed class Wishes(DisPatchData task)
{
    const int LastPickedElement = 5;

    public List<int> Elements { get; } = Positive(task.RequiredElement);
    public List<int> Careers { get; } = Positive(task.RequiredOccupation);

    /// <summary>Everybody without a place in the team.</summary>
    public static IEnumerable<RealHeroData> Bench()
    {
        var team = DataModule.GetTeamList();
        return DataModule.GetHeroDataDicOrder1().Values.Where(hero => !team.Contains(hero.id));
    }

    /// <summary>For each wish, whether one of the offers meets it. An offer meets one wish at most.</summary>
    public static bool[] Met(List<int> wishes, IEnumerable<int> offers)
    {
        List<int> unused = [.. offers];
        return [.. wishes.Select(unused.Remove)];
    }

    public bool CoveredBy(List<RealHeroData> party) =>
        !Met(Elements, party.Select(hero => hero.ele())).Contains(false) && HasCareers(party);

    public bool Admits(RealHeroData hero) => hero.s >= task.RequiredStars && (Elements.Contains(hero.ele()) || Careers.Contains(hero.career()));

    public IEnumerable<RealHeroData> BestFirst(IEnumerable<RealHeroData> heroes) => heroes
        .OrderByDescending(hero => hero.s >= task.RequiredStars)
        .ThenByDescending(hero => Elements.Contains(hero.ele()))
        .ThenByDescending(hero => Careers.Contains(hero.career()));

    /// <summary>The oldest free heroes that fit: first those who also bring a career, then anybody of a missing element. Null if too few.</summary>
    public List<RealHeroData>? Pick(IEnumerable<RealHeroData> bench)
    {
        var free = bench.Where(hero => !hero.isDisPatch && Admits(hero) && hero.ele() <= LastPickedElement).OrderBy(hero => hero.id).ToList();
        List<RealHeroData> party = [];
        List<int> careers = [.. Careers], missing = [.. Elements];
        foreach (int element in Elements)
        {
            if (Take(hero => hero.ele() == element && (careers.Count == 0 || careers.Contains(hero.career()))) is not { } taken) continue;
            careers.Remove(taken.career());
            missing.Remove(element);
        }
        foreach (int element in missing.Concat(missing)) Take(hero => hero.ele() == element);
        return party.Count > 0 && party.Count >= task.People && HasCareers(party) ? party : null;

        RealHeroData? Take(Predicate<RealHeroData> fits)
        {
            if (party.Count >= task.People || free.Find(fits) is not { } hero) return null;
            free.Remove(hero);
            party.Add(hero);
            return hero;
        }
    }

    static List<int> Positive(Xint[] values) => [.. values.Select(value => (int)value).Where(value => value > 0)];

    bool HasCareers(List<RealHeroData> party) => !Met(Careers, party.Select(hero => hero.career())).Contains(false);
}
