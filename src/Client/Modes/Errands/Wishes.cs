namespace ZovGame;

/// <summary>What an errand asks of its party, and who fits.</summary>
public sealed class Wishes(DisPatchData task)
{
    const int LastPickedElement = 5;

    public List<int> ELELIST { get; } = Positive(task.RequiredElement);
    public List<int> CAREERLIST { get; } = Positive(task.RequiredOccupation);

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

    public bool Admits(RealHeroData hero) =>
        hero.s >= task.RequiredStars && (ELELIST.Contains(hero.ele()) || CAREERLIST.Contains(hero.career()));

    public bool AreMetBy(List<RealHeroData> party) =>
        !Met(ELELIST, party.Select(hero => hero.ele())).Contains(false) && HasCareers(party);

    public IEnumerable<RealHeroData> BestFirst(IEnumerable<RealHeroData> heroes) => heroes
        .OrderByDescending(hero => hero.s >= task.RequiredStars)
        .ThenByDescending(hero => ELELIST.Contains(hero.ele()))
        .ThenByDescending(hero => CAREERLIST.Contains(hero.career()));

    /// <summary>
    /// The oldest free heroes that fit: first those who also bring a career, then anybody of a missing element. Null if too few.
    /// </summary>
    public List<RealHeroData>? Pick(IEnumerable<RealHeroData> bench)
    {
        var FirstSelectHeroId = bench.Where(hero => !hero.isDisPatch && Admits(hero) && hero.ele() <= LastPickedElement)
            .OrderBy(hero => hero.id).ToList();
        List<RealHeroData> FinallySelectHeroId = [];
        List<int> careers = [.. CAREERLIST], missing = [.. ELELIST];
        foreach (int element in ELELIST)
        {
            if (Take(hero => hero.ele() == element && (careers.Count == 0 || careers.Contains(hero.career()))) is not { } taken) continue;
            careers.Remove(taken.career());
            missing.Remove(element);
        }
        foreach (int element in missing.Concat(missing)) Take(hero => hero.ele() == element);
        return FinallySelectHeroId.Count >= Math.Max(task.People, 1) && HasCareers(FinallySelectHeroId) ? FinallySelectHeroId : null;

        RealHeroData? Take(Predicate<RealHeroData> fits)
        {
            if (FinallySelectHeroId.Count >= task.People || FirstSelectHeroId.Find(fits) is not { } hero) return null;
            FirstSelectHeroId.Remove(hero);
            FinallySelectHeroId.Add(hero);
            return hero;
        }
    }

    static List<int> Positive(Xint[] values) => [.. values.Select(value => (int)value).Where(value => value > 0)];

    bool HasCareers(List<RealHeroData> party) => !Met(CAREERLIST, party.Select(hero => hero.career())).Contains(false);
}
