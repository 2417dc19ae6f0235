namespace Support;

/// <summary>Keeps the home page free: the check-in counts as seen in every run, unless a test has called <see cref="Game.LetCheckinCome"/>.</summary>
sealed class Doorman : Component
{
    protected override void EachFrame()
    {
        if (MachineModule.Running) CheckinModule.Instance.ShowUIFlag();
    }
}
