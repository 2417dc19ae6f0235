/*
 * Plays the guide on the LogicData rows and reports steps that are due, or not due, against the
 * expected order. The state between calls is the flags dictionary: Do writes a step's values into
 * it, IsDue compares a step's conditions with it, and Due complains when the answer is not the
 * expected one. Check first makes sure of the rows and their list lengths, then plays the full
 * walk, the skips and the pair 101 and 102.
 */
namespace Baker.Tables.Checks;

/// <summary>The steps of the guide, and a walk through them from the first start to its end.</summary>
sealed class GuideRules(Content content) : RewardRules(content)
{
    const int Skip = 22, FightBegins = 97;

    /// <summary>The steps at which a hand points.</summary>
    static readonly int[] Hands = [1, 2, 3, 4, 5, 7, 9, 10, 11, 13, 16, 17, 18, 19, 20];

    readonly Dictionary<string, int> flags = [];

    protected override void Check()
    {
        int known = Content.Problems.Count;
        Named<LogicData>([0, 6, 8, Skip, .. Hands, .. Span(90, 99), 101, 102]);
        Named<LogicData>([7], step => Expect(!step.SkipTutorial.Value, "skipping here would leave the battle paused"));
        Each<LogicData>(step =>
        {
            Length(step.ConditionValueArray, step.ConditionNameArray.Length);
            Length(step.ActiceValueArray, step.ActiveNameArray.Length);
            MayReward(step.SkipDrop);
        });
        // The walk needs sound rows: Get throws on a missing one outside any visit, and Zip would
        // silently drop the tail of the longer list.
        if (Content.Problems.Count > known) return;
        Walk();
        foreach (int lesson in Span(0, 3)) SkipAt(lesson);
        flags.Clear();
        Do(102).Due(101).Do(101).Due(101, false);
    }

    void Walk()
    {
        Due(0).Do(0).Home().Tap(1, 2, 3).NoHand();
        Do(FightBegins).Due(6).Do(6).Tap(7).NoHand().Home().Tap(4, 5, 9).NoHand();
        Do(FightBegins).NoHand().Due(6, false).Home().Tap(11).Do(92).Tap(10, 13).Do(91).NoHand();
        Do(FightBegins).Home().Tap(16);
        Do(FightBegins).Home().Tap(17, 18).NoHand().Do(96, 95).Tap(19, 20).NoHand();
        Do(FightBegins).Home().NoHand();
    }

    /// <summary>
    /// Sets the flags by hand for one lesson; after step 22 no hand may point, neither at once nor
    /// after another fight.
    /// </summary>
    void SkipAt(int lesson)
    {
        flags.Clear();
        flags["begun"] = 1;
        flags["touch"] = 3;
        flags["special"] = 2;
        flags["back"] = 1;
        flags["lesson"] = lesson;
        Do(Skip).Home().NoHand().Do(FightBegins).Home().NoHand().Due(6, false);
    }

    /// <summary>
    /// Step 99 runs only when it is due, but 98 follows either way.
    /// </summary>
    GuideRules Home() => IsDue(99) ? Do(99, 98) : Do(98);

    /// <summary>Each step in its turn is the only one with a hand, and is completed.</summary>
    GuideRules Tap(params int[] steps)
    {
        foreach (int step in steps)
        {
            foreach (int hand in Hands) Due(hand, hand == step);
            Do(step);
        }
        return this;
    }

    GuideRules NoHand()
    {
        foreach (int hand in Hands) Due(hand, false);
        return this;
    }

    /// <summary>
    /// The column is given as text, since the literal false names none.
    /// </summary>
    GuideRules Due(int id, bool due = true)
    {
        if (IsDue(id) != due)
            Named<LogicData>([id], _ =>
                Expect(false, $"must {(due ? "" : "not ")}be due when the flags are {string.Join(' ', flags)}", ".ConditionValueArray"));
        return this;
    }

    GuideRules Do(params int[] ids)
    {
        foreach (var step in ids.Select(id => Get<LogicData>(id)))
            foreach (var (name, value) in step.ActiveNameArray.Zip(step.ActiceValueArray)) flags[name] = value;
        return this;
    }

    /// <summary>
    /// A flag that was never set counts as 0, so a condition value of 0 holds on empty flags. A
    /// step without conditions is due at any time.
    /// </summary>
    bool IsDue(int id) =>
        Get<LogicData>(id) is var step && step.ConditionNameArray.Select(name => flags.GetValueOrDefault(name)).SequenceEqual(Plain(step.ConditionValueArray));
}
