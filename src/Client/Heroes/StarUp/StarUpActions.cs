/*
 * Carries out star-ups, one at a time or as a whole plan. The public methods only queue an event;
 * the handlers check the helpers again when their turn comes. Both go through Deliver, which does
 * the deed under a loading screen and shows the outcome afterwards. Raise makes the change itself
 * for either handler, and variables captured by both lambdas carry the refund from the deed to the
 * display.
 */
using static ZovFramework.AnalyticsKeys;
using Report = EventReport.EventEnum;

namespace ZovGame;

/// <summary>The actions that give stars. Star, helpers, refund and counters go up together; what follows only shows them.</summary>
public static class StarUpActions
{
    /// <summary>
    /// Differs from the refusals of CanStarUp (-301, -303, -304), so a caller can tell a plan entry
    /// without a first helper from a failed check.
    /// </summary>
    public const int NoMaterial = -1;

    static HeroModule Heroes => HeroModule.Instance;
    static HeroStarUpModule Stars => HeroStarUpModule.Instance;

    public static void StarUp(int id, int[] materials) => EventModule.Instance.HandleEvent(EventEnum.HERO_STARUP, id, materials);

    public static void OneKey(List<HeroOneKeyData> entries) => EventModule.Instance.HandleEvent(EventEnum.ONE_KEY_STARTUP, entries);

    /// <param name="objs">The hero and his helpers, or nothing for those who are being asked about.</param>
    [Handles(EventEnum.HERO_STARUP)]
    static int HERO_STARUP(object[] objs)
    {
        // An argument that is missing or of another type falls back to the star-up being asked
        // about.
        int id = objs.ElementAtOrDefault(0) as int? ?? Stars.StarUpEventData.upStarHeroId;
        int[] materials = objs.ElementAtOrDefault(1) as int[] ?? Stars.StarUpEventData.matidarr;
        // Ids that are not positive are dropped and doubles merged: [7, 7] and [7, -1] both count
        // as one helper, and are refused where two are needed.
        int refusal = Heroes.CanStarUp(id, materials);
        if (refusal != 0)
        {
            ZovFrame.HideFrame(FrameEnum.HeroStarUpAskFrame);
            Heroes.AnnounceRoster();
            return refusal;
        }

        // Has to come before Raise: it reads the hero as he is now. For a hero at star 4 it gives
        // 4 and 5; taken afterwards it would start from 5.
        var shown = Stars.Preview(id, materials);
        (BigInteger Gold, int Dust) refund = default;
        Deliver(() =>
        {
            refund = Raise(id, materials, "EventModule/HERO_STARUP", "normal", P_HERO_CREATURE_ID);
            GameController.CountDeed(TaskKind.StarUp);
        }, () => Stars.StarUpSuccess(shown, refund));
        return 0;
    }

    /// <summary>Stops at the first entry that fails; what was done before it is saved and shown.</summary>
    [Handles(EventEnum.ONE_KEY_STARTUP)]
    static int ONEKEY_HERO_STARUP(object[] objs)
    {
        List<HeroOneKeyData> done = [];
        BigInteger gold = 0;
        int dust = 0, refusal = 0;
        Deliver(() =>
        {
            foreach (var entry in (List<HeroOneKeyData>)objs[0])
            {
                // Checked just before its own turn, because earlier entries have already changed
                // the roster.
                refusal = Check(entry);
                if (refusal != 0) break;
                var refund = Raise(entry.MainId, entry.Materials, "EventModule/ONEKEY_HERO_STARUP", "onekey", P_HERO_EVOLVE_TARGET_CID);
                gold += refund.Gold;
                dust += refund.Dust;
                done.Add(entry);
            }
            if (done.Count > 0) GameController.CountDeed(TaskKind.StarUp, done.Count);
        }, () =>
        {
            NoticeTool.Broadcast(NoticeEnum.FRESH_ALL_AFTER_ONEKY_HERO_STARUP);
            // The hero or helpers chosen on the page may have been used up by the plan.
            Stars.ResetStarUpTempData();
            Heroes.AnnounceRoster();
            if (gold > 0) StarUpReturnFrame.Show(gold, dust);
            GetItemsFrame.ShowAny([.. done.Select(Shown)]);
        });
        // Set inside the deed, so this counts on Deliver having run it by now. It is 0 only if no
        // entry was refused.
        return refusal;
    }

    static void Deliver(Action deed, Action show)
    {
        LoadingFrame.Show(EventModule.SyncLimit);
        EventModule.Instance.Deliver(() => Heroes.WithOnePowerSum(() =>
        {
            deed();
            // Runs once after the whole deed, when all used-up helpers are gone, and before
            // anything is shown.
            ResonanceModule.Instance.ReplaceGoneCrystals();
        }), () =>
        {
            ZovFrame.HideFrame(FrameEnum.LoadingFrame);
            show();
        });
    }

    static (BigInteger Gold, int Dust) Raise(int id, int[] materials, string trigger, string type, string creatureProperty)
    {
        var hero = DataModule.GetHeroData(id)!;
        // Read before the star-up, which removes the helpers' records; afterwards their ids would
        // find nobody.
        int[] creatures = [.. HeroModule.Owned(materials).Select(material => material.c)];
        var refund = Heroes.StarUpAndRemove(id, materials);
        // StarUpAndRemove only works out the refund, so it is paid here, once per star-up.
        DataModule.Gold += refund.Gold;
        DataModule.Dust += refund.Dust;
        foreach (string counter in (string[])[DataModule.Key_A_upstarnum, DataModule.Key_Alv_upstar]) Saved.Count(counter);
        AnalyticsModule.Instance.ReportEvent(Report.E_HERO_EVOLVE_SUCCESS, trigger,
            P_HERO_EVOLVE_TYPE, type, creatureProperty, hero.c, P_HERO_STAR, hero.s + 1, P_HERO_EVOLVE_MAT_CID_ARRAY, creatures);
        return refund;
    }

    /// <summary>A level that is lent may have changed with the plan.</summary>
    static ItemObj Shown(HeroOneKeyData done) =>
        new(done.CreatureId, done.TargetStar, DataModule.GetHeroData(done.MainId)?.l ?? done.TargetLevel);

    static int Check(HeroOneKeyData entry)
    {
        // Materials leaves out the -1 of an unneeded second helper, so (12, -1) is checked as
        // [12].
        if (entry.MixedId1 > 0) return Heroes.CanStarUp(entry.MainId, entry.Materials);
        Log.Debug(" mixed id error, shouldn't be up star ");
        return NoMaterial;
    }
}
