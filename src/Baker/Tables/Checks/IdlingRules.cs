/*
 * Checks the tables MachineData, DisPatchData, TreeData and UnlockData. Check visits the rows with
 * short rules and leaves the longer questions to helpers: Errand judges one errand and asks
 * CanBeMet whether heroes exist for it, Errands counts by stars, and Branch follows the NextID
 * chain of the tree. Faults inside a row are reported at that row, while shortages in a whole
 * table go through ExpectOf.
 */
using ZovGame;

namespace Baker.Tables.Checks;

/// <summary>The gold machine, errands and the egg tree.</summary>
sealed class IdlingRules(Content content) : RewardRules(content)
{
    protected override void Check()
    {
        Numbered<MachineData>(first: 0, atLeast: 5, atMost: 5);
        Named<MachineData>([0], rest =>
        {
            Is(rest.Fulltime.Value, 0);
            Is(rest.Multiple.Value, 1);
        });
        Named<MachineData>([4], top => Is(top.Fulltime.Value, 480));
        // Row 4 must have 480 by itself, so this asks the other rows to add something.
        ExpectOf<MachineData>(Rows<MachineData>().Sum(stage => stage.Fulltime) > 480, "must hold more than 480 seconds of boost");
        Each<MachineData>(stage =>
        {
            Positive(stage.OneActiveTime);
            Link<ColorData>(stage.ColorID);
            MayLink<SoundData>(stage.JumpSoundKey);
            MayLink<SoundData>(stage.ClickSoundKey);
        });

        Each<DisPatchData>(Errand);
        ExpectOf<DisPatchData>(Errands(1, 1) >= 3, "needs three errands of star 1");
        // For best = 7 there must be eight errands of 1 to 7 stars, and five of 3 to 6 stars, just
        // below the best hero.
        foreach (int best in Span(2, 10))
            ExpectOf<DisPatchData>(Errands(1, best) >= 8 && Errands(best - 4, best - 1) >= 5,
                $"has too few errands for a player whose best hero has {best} stars");

        Each<TreeData>(node =>
        {
            Text(node.Name);
            AtLeast(node.NeedEgg, 1);
            Within(node.Percent, 0, 1);
            Link<BuffData>(node.BuffID);
            MayLink<TreeData>(node.NextID);
            Expect(!Branch(node.NextID).Contains(node), "leads back to this node");
        });
        // Branch starts after the root, so five nodes found and the root itself make six.
        Named<TreeData>([ConfigInGame.StartTree1ID, ConfigInGame.StartTree2ID, ConfigInGame.StartTree3ID], root =>
            Expect(Branch(root.NextID).Count() >= 5, "a branch has at least six nodes"));
        Named<UnlockData>([60001]);
        Each<UnlockData>(feature =>
        {
            Within(feature.ShowLevel, 0, feature.Level);
            Text(feature.Title);
        });
    }

    void Errand(DisPatchData errand)
    {
        Text(errand.MultilingualDescription, room: 36);
        Within(errand.Bg, 1, 3);
        // Final is called without equipment, so an equipment id is refused here, as are drops and
        // random picks.
        Final(errand.PropType);
        Positive(errand.PropsNum);
        Positive(errand.Time);
        Within(errand.RequiredStars, 1, 10);
        // An element of 0 or less asks for nothing and adds no hero to the party.
        Is(errand.People.Value, errand.RequiredElement.Count(element => element > 0));
        Expect(errand.RequiredElement.All(element => element <= 0 || Heroes.Any(hero => hero.Element == element)), "no hero has this element");
        Expect(errand.RequiredOccupation.All(career => Heroes.Any(hero => hero.Career == career)), "no hero has this career");
        Expect(errand.RequiredOccupation.Length <= errand.People, "asks for more careers than heroes");
        Expect(CanBeMet([.. errand.RequiredOccupation.Select(career => career.Value)],
            [.. errand.RequiredElement.Select(element => element.Value).Where(element => element > 0)], errand.RequiredStars),
            "no party of heroes meets these wishes");
    }

    /// <summary>One hero for each element, all able to reach the stars, and the careers among them.</summary>
    bool CanBeMet(List<int> careers, int[] elements, int stars) => elements is not [var element, .. var others]
        ? careers.Count == 0
        : Heroes.Where(hero => hero.Element == element && hero.MaxStar >= stars).Any(hero =>
        {
            // Each hero tried needs its own copy, or a failed try would leave its career crossed
            // off for the next. Removing a career that isn't asked for changes nothing, so a hero
            // may serve for the element alone. With careers [2] and elements [1, 3], a hero of
            // element 1 and career 2 empties the list, and a hero of element 3 with enough stars
            // completes the party.
            List<int> open = [.. careers];
            open.Remove(hero.Career);
            return CanBeMet(open, others, stars);
        });

    int Errands(int least, int most) => Rows<DisPatchData>().Count(errand => errand.RequiredStars >= least && errand.RequiredStars <= most);

    /// <summary>
    /// Ends at the first id without a row or already seen, so a chain that runs in a circle still
    /// comes to an end.
    /// </summary>
    IEnumerable<TreeData> Branch(int from)
    {
        for (HashSet<int> seen = []; seen.Add(from) && Find<TreeData>(from) is { } node; from = node.NextID) yield return node;
    }
}
