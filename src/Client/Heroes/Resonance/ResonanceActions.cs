namespace ZovGame;

/// <summary>The action that puts a hero into a slot of the resonance.</summary>
public static class ResonanceActions
{
    public const int NotFree = -1;

    /// <summary>Its arguments end with the hero and the slot.</summary>
    [Handles(EventEnum.HERO_RESONANCE)]
    static int HERO_RESONANCE(object[] objs)
    {
        int heroId = (int)objs[^2], spaceId = (int)objs[^1];
        var resonance = ResonanceModule.Instance;
        // The action may have waited behind one that changed either.
        if (DataModule.GetHeroData(heroId) is not { } hero || !ResonanceModule.MayJoin(hero)) return NotFree;
        if (resonance.ResonanceSpaceDataList.Find(space => space.id == spaceId)?.state != ResonanceSpaceState.ADD) return NotFree;

        // Measured now: while the action waited, the shared level may have risen.
        object[] result = [resonance.GetResonanceUIData(hero, hasResonance: false), resonance.GetResonanceUIData(hero, hasResonance: true),
            "Resonance_success", heroId, spaceId];
        EventModule.Instance.Deliver(() =>
        {
            resonance.SetHeroResonance(heroId, spaceId);
            GameController.CountDeed(TaskKind.StarUp);
        }, () =>
        {
            ZovFrame.ShowFrame(FrameEnum.HeroResonanceShowFrame, result);
            resonance.ReportSlots(EventReport.EventEnum.E_HERO_RESONANCE_SUCCESS, "EventModule/HERO_RESONANCE");
        });
        return heroId;
    }
}
