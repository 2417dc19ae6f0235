namespace ZovFramework;

/// <summary>Takes the game from the logos to a loaded player, one step a frame at most.</summary>
public sealed class LoginProcessModule : Module<LoginProcessModule>
{
    public StateData State = new();

    public bool Finished => State.process == LoginProcess.Finish;

    public void StateDone()
    {
        State.state = ProcessState.Done;
        Log.Debug($"{State.process}:done");
    }

    public void LoginError(string showtipscontent, string report) => (State.state, State.message, State.detailtext) = (ProcessState.Error, showtipscontent, report);
}
