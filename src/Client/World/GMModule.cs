namespace ZovGame;

/// <summary>What the debug commands have changed in this run.</summary>
public sealed class GMModule : Module<GMModule>
{
    /// <summary>Multiplies the machine's gold.</summary>
    public float MachineCount = 1;
}
