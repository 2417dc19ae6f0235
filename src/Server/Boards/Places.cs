namespace Server;

/// <summary>The places of a board that a request asks for, counted from 1, both ends included.</summary>
readonly record struct Places(int First, int Count)
{
    const int Longest = 100;

    public static Places Read(Fields body)
    {
        int start = body.Int("start", 1, int.MaxValue - Longest);
        return new(start, Math.Min(Longest, body.Int("end", least: start) - start + 1));
    }
}
