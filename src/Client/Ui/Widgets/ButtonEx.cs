namespace ZovFramework;

/// <summary>A button that tells short presses from long ones, in game time.</summary>
public class ButtonEx : Button
{
    const float RepeatTime = 0.03f;

    public float longPressTime = 0.6f;

    bool isStartPress, longPressTrigger;
    double curTouchDownTime, lastCheckTime;

    public event Action? OnLongPress, OnLongPressEnd, OnShortPress;
    /// <summary>Repeats from a long press until the next press begins, also after the release.</summary>
    public event Action? OnLongPressing;

    protected override void EachFrame()
    {
        if (isStartPress && Clock.Game > curTouchDownTime + longPressTime)
        {
            isStartPress = false;
            longPressTrigger = true;
            lastCheckTime = Clock.Game;
            OnLongPress?.Invoke();
            OnLongPressing?.Invoke();
        }
        else if (longPressTrigger && Clock.Game - lastCheckTime > RepeatTime)
        {
            lastCheckTime = Clock.Game;
            OnLongPressing?.Invoke();
        }
    }

    /// <summary>Removes the listeners of its four own events, for a cell that is filled anew.</summary>
    public void ForgetPresses() => OnLongPress = OnLongPressEnd = OnLongPressing = OnShortPress = null;

    public override void Down(Pointer pointer)
    {
        curTouchDownTime = Clock.Game;
        isStartPress = true;
        longPressTrigger = false;
        base.Down(pointer);
    }

    public override void Up(Pointer pointer)
    {
        base.Up(pointer);
        isStartPress = false;
        if (longPressTrigger) OnLongPressEnd?.Invoke();
        // An up while the pointer is still held means that a list took the press for a drag.
        else if (!pointer.Held) OnShortPress?.Invoke();
    }

    public override void Leave(Pointer pointer)
    {
        base.Leave(pointer);
        isStartPress = false;
    }
}
