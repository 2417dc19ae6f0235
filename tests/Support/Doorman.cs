/*
 * Once MachineModule is initialised, this holds back the check-in and harvest anew on each frame,
 * but deals with the opening and the packs only once.
 */
namespace Support;

/// <summary>Keeps the home page free: the opening, the check-in, the packs and the morning's harvest stay away, unless a test lets them come.</summary>
sealed class Doorman : Component
{
    /// <summary>
    /// Setting these stops further suppression but undoes nothing from earlier frames.
    /// </summary>
    public bool LetsCheckinCome, LetsHarvestCome;

    bool letsPacksCome, barredPacks, metOpening;

    public void LetPacksCome()
    {
        letsPacksCome = true;
        // Before the first barring there is nothing to undo: the flag just set keeps EachFrame
        // from barring at all.
        if (!barredPacks) return;
        foreach (var pack in Enum.GetValues<PromotionsEnum>()) StorageModule.RemoveStorage(StorageKey.PromotionsNever, (int)pack);
        RedModule.Announce(PromotionsModule.NovaRedPath);
        RedModule.Announce(PromotionsModule.GizmoRedPath);
    }

    protected override void EachFrame()
    {
        if (!MachineModule.Inited) return;
        if (!metOpening) SkipOpening();
        if (!LetsCheckinCome) CheckinModule.Instance.ShowUIFlag();
        if (!LetsHarvestCome) OfflineModule.Instance.Announced = true;
        if (letsPacksCome || barredPacks) return;
        barredPacks = true;
        foreach (var pack in Enum.GetValues<PromotionsEnum>()) PromotionsModule.Instance.NeverShowPromotions(pack);
    }

    void SkipOpening()
    {
        // Set even if the step is not prepared, so there is no second try.
        metOpening = true;
        if (LogicModule.Instance.IsPrepared(GuideStep.Start)) LogicModule.Instance.Active(GuideStep.Start);
    }
}
