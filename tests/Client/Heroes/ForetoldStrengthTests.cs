/*
 * Checks that the strength and levels shown before a star-up are the ones found after it, even
 * when the heroes used up change the level that is lent to others. The random test musters a
 * roster from a seed, reads the promise from the window, carries out the star-up and compares the
 * two as text. The other tests use fixed bands whose lent level can be worked out by hand. `Seat`
 * and `Muster` both save the heroes before they fill resonance seats, and refresh the star-up data
 * last.
 */
namespace Client.Tests;

/// <summary>Many rosters, in which those who lend their level and those who borrow it are used up as well.</summary>
public sealed class ForetoldStrengthTests : GrowthTest
{
    const int Rosters = 60, Seats = 3;

    public ForetoldStrengthTests()
    {
        Planted.Row(SpTaskUIData.Get(7), row => row.UnlockLevel = 39);
        foreach (var slot in ResonanceCrystal.All) Planted.Row(slot, row => row.level = 1);
        Some.Change(() => DataModule.MainLv = 40);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AStarUpGivesTheStrengthThatItsQuestionPromises(bool oneKey)
    {
        List<string> broken = [];
        int lenders = 0;
        for (int seed = 1; seed <= Rosters; seed++)
        {
            // The seed alone decides the roster, so the number in a failure message is enough to
            // build it again.
            var chance = new Random(seed);
            Muster(chance);
            var starUps = oneKey ? OneKeyPlan.Of(Stars.StarUpListItemDatas.Select(entry => entry.HeroData!)) : ByHand(chance);
            if (starUps.Count == 0) continue;
            // Counted before the star-up, while the helpers are still in the roster.
            lenders += starUps.Count(entry => HeroModule.Owned(entry.Materials).Exists(helper => helper.isCrystalSacrifice));

            string promised = Promised(oneKey, starUps);
            StarUpActions.OneKey(starUps);
            game.Settle();

            string kept = $"{DataModule.Power}";
            // By hand, the hero's own strength and level are compared as well; with one key, only
            // the total.
            if (!oneKey) kept = With(Stars.GetStarUpUIData(starUps[0].MainId, hasStarUp: false), kept);
            if (kept != promised) broken.Add($"roster {seed}: {promised} became {kept}");
            ZovFrame.TurnFrame(FrameEnum.HomeUI);
            game.Run(0.5f);
        }

        Assert.Empty(broken);
        // Guards against an empty success: at least one star-up must have used up a hero who lends
        // his level.
        Assert.NotEqual(0, lenders);
    }

    [Fact]
    public void TheCelebrationSetsTheLevelThatWasLentBesideTheOneThatIsLentNow()
    {
        int[] rheas = Band(Rhea, 1, 2, 30, 1);
        Band(Linnet, 1, 28, 26, 24, 10);
        Seat(rheas[0]);

        // The expected values fit a lent level equal to the fourth highest: 30, 28, 26, 24 gives
        // 24, and without the 30 it is 28, 26, 24, 10, which gives 10.
        StarUpActions.StarUp(rheas[0], rheas[1..]);
        game.Run(4);

        var shown = game.Window<HeroStarUpShowFrame>();
        Assert.Equal(("Lv.24", "Lv.10"), (shown.oldPart.Item.LvText.Value, shown.newPart.Item.LvText.Value));
    }

    [Fact]
    public void ARowOfAllStarUpsShowsTheLevelThatIsLentOnceTheTickedOnesAreDone()
    {
        Band(Rhea, 1, 30, 28, 3);
        Band(Pepper, 2, 26, 24, 10);
        Seat(Band(Linnet, 1, 2, 1, 1)[0]);
        ZovFrame.ShowFrame(FrameEnum.HeroResonanceOneKeyFrame);
        game.Run(0.5f);
        var window = game.Window<HeroResonanceOneKeyFrame>();
        var rows = window.Content.Node.Get<RecyclingList>()!.Cells.Select(cell => cell.Get<HeroResonanceOneKeyItem>()!).ToArray();

        // `Levels` reads the second row afresh at each call. With the first row ticked, its
        // star-up uses up the 28, so 30, 26, 24, 10 remain and 10 is lent; unticked, 24 stays.
        Assert.Equal(("Lv.24", "Lv.10"), Levels());
        Press(rows[0].ConfirmToggle);
        Assert.Equal(("Lv.24", "Lv.24"), Levels());
        // Ticked again, so that both rows are carried out by the key below.
        Press(rows[0].ConfirmToggle);
        Press(window.btnEvolve, wait: 2);
        Assert.Equal(["Lv.30", "Lv.10"], game.Window<GetItemsFrame>().icons.Select(icon => icon.itemHero.levelTitle.Value));

        (string, string) Levels() => (rows[1].MainHeroItem.levelTitle.Value, rows[1].TargetHeroItem.levelTitle.Value);
    }

    string Promised(bool oneKey, List<HeroOneKeyData> starUps)
    {
        if (oneKey)
        {
            ZovFrame.ShowFrame(FrameEnum.HeroResonanceOneKeyFrame);
            return game.Window<HeroResonanceOneKeyFrame>().Total.Then.Value;
        }
        // The preview is stored before the window opens, and its `afterData` supplies the hero's
        // part of the promise. The callback is empty because the test carries out the star-up
        // itself.
        Stars.StarUpEventData = Stars.Preview(starUps[0].MainId, starUps[0].Materials);
        HeroStarUpAskFrame.Show(() => { });
        return With(Stars.StarUpEventData.afterData, game.Window<HeroStarUpAskFrame>().Total.Then.Value);
    }

    /// <summary>
    /// Promise and result share this one format, so a single text comparison covers strength, level
    /// and total.
    /// </summary>
    static string With(HeroDetailUIData hero, string total) => $"{hero.ceNum} at level {hero.rhdata.l}, in all {total}";

    /// <summary>The first hero for whom the others would do, with whoever of them chance picks.</summary>
    static List<HeroOneKeyData> ByHand(Random chance)
    {
        var heroes = DataModule.GetHeroDataDic().Values.ToArray();
        chance.Shuffle(heroes);
        foreach (var hero in heroes)
        {
            int[] helpers = [.. heroes.Where(other => other != hero && HeroModule.Suits(hero, other)).Select(other => other.id)
                .Take(CreatureStarUpData.Get(hero.s).CostNum)];
            // Anything but 0 is a refusal. A hero without helpers has to be refused here, since
            // `helpers[0]` below needs at least one.
            if (Heroes.CanStarUp(hero.id, helpers) != 0) continue;
            // A missing second helper is written as -1.
            return [new(hero.id, helpers[0], helpers.Skip(1).FirstOrDefault(-1), hero.c, hero.s + 1, hero.l)];
        }
        return [];
    }

    void Seat(int guest)
    {
        Save();
        Resonance.CheckOpenResonance();
        Resonance.SetHeroResonance(guest, 1);
        Save();
        Stars.RefreshData(clearSelectNum: true);
    }

    void Muster(Random chance)
    {
        Some.Change(() =>
        {
            // Seats are cleared before the heroes go, so that none keeps the id of a removed hero.
            Resonance.ClearResonanceHeros();
            foreach (var hero in DataModule.GetHeroDataDic().Values) Heroes.RemoveHero(hero.id);
        });
        int[] creatures = [Rhea, Pepper, Linnet];
        // Upper bounds are exclusive: 3 to 11 heroes, levels from 1 to one below `Cap`, stars from
        // 1 to 3.
        foreach (int creature in chance.GetItems(creatures, chance.Next(3, 12))) Some.Hero(creature, chance.Next(1, Cap), chance.Next(1, 4));
        Save();
        Resonance.CheckOpenResonance();
        Resonance.RefreshRealHeroDataList();
        var guests = Resonance.RealHeroIdList.Take(chance.Next(Seats + 1));
        // Seats count from 1 and the index from 0. Between none and three guests are seated, so
        // rosters without a borrower occur too.
        foreach (var (seat, guest) in guests.Index()) Resonance.SetHeroResonance(guest.id, seat + 1);
        Save();
        Stars.RefreshData(clearSelectNum: true);
    }
}
