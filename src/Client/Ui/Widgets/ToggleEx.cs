namespace ZovGame;

/// <summary>A toggle that switches only once it is allowed to; until then a click runs a callback, such as the tip of a locked tab.</summary>
public class ToggleEx : Toggle
{
    public bool canClickEnter;

    Action? func;

    public void SetCanClick(bool can) => canClickEnter = can;

    public void SetCallBack(Action? callback) => func = callback;

    public override void Click(Pointer pointer)
    {
        if (canClickEnter) base.Click(pointer);
        else func?.Invoke();
    }
}
