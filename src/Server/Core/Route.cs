namespace Server;

/// <summary>
/// One kind of request. Its handler gives the members of the reply, to which "result": 1 is added unless they have a result.
/// </summary>
sealed record Route(string Path, Func<Request, object> Handle)
{
    public const int OrdinaryBody = 64 << 10;

    /// <summary>Needs no token.</summary>
    public bool Open { get; init; }

    /// <summary>Must not happen twice: a repeated request gets the first reply again.</summary>
    public bool Once { get; init; }

    /// <summary>The game cannot start without it, so that a mere tip would leave the player before a frozen screen.</summary>
    public bool Vital { get; init; }

    public int LargestBody { get; init; } = OrdinaryBody;

    public string Word(Refusal refusal) =>
        (Vital && refusal.Code != Refusal.LogInAgain ? new(Refusal.Quit, refusal.Message) : refusal).ToJson();
}
