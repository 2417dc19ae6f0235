namespace ZovFramework;

/// <summary>
/// The values that the second analytics service may choose for a player. The local one chooses none, so every look-up gives its default.
/// </summary>
public sealed partial class RemoteValueModule : Module<RemoteValueModule>
{
    public void Load() => LoginProcessModule.Instance.StateDone();
}
