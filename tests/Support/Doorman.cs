namespace Support;

/// <summary>Keeps the home page free: the check-in and the morning's harvest count as seen in every run, unless a test lets them come.</summary>
sealed class Doorman : Component
{
    public bool LetsCheckinCome, LetsHarvestCome;

    protected override void EachFrame()
    {
        if (!MachineModule.Running) return;
        if (!LetsCheckinCome) CheckinModule.Instance.ShowUIFlag();
        if (!LetsHarvestCome) OfflineModule.Instance.Announced = true;
    }
}
