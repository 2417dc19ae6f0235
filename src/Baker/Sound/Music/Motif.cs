namespace Baker.Sound.Music;

/// <summary>The family tune: three turns of the crank, the coin flies up, and rolls down the steps.</summary>
public static class Motif
{
    public const string Crank = "1e 2e 3q 6q. 5e";
    public const string Steps = "4e 3e 2q 5,h";
}
