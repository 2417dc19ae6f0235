namespace Support;

/// <summary>Puts things into the player's document, which stays fit for the next action.</summary>
public static class Some
{
    public static RealHeroData Hero(int creature = 6001, int level = 1, int star = 1, bool resonating = false)
    {
        var hero = new RealHeroData { id = IDTools.GetNewHeroID(), c = creature, level = level, s = star, isResonance = resonating };
        Change(() => DataModule.SetHeroData(hero.id, hero));
        return hero;
    }

    /// <summary>The main team; null and missing entries are empty slots.</summary>
    public static void Team(params RealHeroData?[] heroes) => Change(() =>
    {
        CoreDataModule.Instance.Set(DataModule.Key_Team, Enumerable.Range(0, 4).Select(slot => heroes.ElementAtOrDefault(slot)?.id ?? 0).ToList());
        DataModule.RefreshKeyTeamList();
    });

    public static void Items(int id, int count) => Change(() => ItemModule.Instance.GetDrop([new(id, count)]));

    /// <summary>A piece that the player has had for a while: no window presents it.</summary>
    public static void Piece(int id, int level) => Change(() => DataModule.SetEquip(id, level));

    /// <summary>Any other write: <c>Some.Change(() => DataModule.MainLv = 20)</c>.</summary>
    public static T Change<T>(Func<T> write)
    {
        T result = default!;
        Change(() => { result = write(); });
        return result;
    }

    public static void Change(Action write)
    {
        Tamper(write);
        CoreDataModule.Instance.GenerateMd5();
    }

    /// <summary>Writes behind the game's back: the next deed finds it out.</summary>
    public static void Tamper(Action write)
    {
        var close = CoreDataModule.Instance.Open();
        write();
        close();
    }
}
