namespace Server;

/// <summary>Shuffles with the server's own chance, so that a seed repeats a world.</summary>
static class Shuffling
{
    public static T[] Shuffled<T>(this IEnumerable<T> items, Random chance)
    {
        T[] shuffled = [.. items];
        chance.Shuffle(shuffled);
        return shuffled;
    }
}
