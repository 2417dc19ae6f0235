namespace ZovFramework;

/// <summary>Turns the events of a clip into actions: each "OnAnimRun" takes the next in turn, "OnAnimEnd" has its own.</summary>
public class AnimEventHandler : Component
{
    readonly List<Action> actions = [];
    Action? action_end;
    int indexRun;

    public void RegistAction(Action act, bool isAnimEnd = false)
    {
        if (isAnimEnd) action_end = act;
        else actions.Add(act);
    }

    public void OnAnimRun()
    {
        if (actions.Count == 0) return;
        var act = actions[indexRun];
        indexRun = (indexRun + 1) % actions.Count;
        act();
    }

    public void OnAnimEnd() => action_end?.Invoke();

    public void ClearAction()
    {
        actions.Clear();
        action_end = null;
        indexRun = 0;
    }
}
