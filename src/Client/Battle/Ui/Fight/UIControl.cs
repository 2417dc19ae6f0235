namespace ZovGame;

/// <summary>Tells the battlefield whether a joystick is held.</summary>
public sealed class UIControl : Component
{
    public required Zovdynamicstick stick;

    protected override void EachFrame() => BattlefieldModule.Instance.controlling = stick.IsControlling();
}
