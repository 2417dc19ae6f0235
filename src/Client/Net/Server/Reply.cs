using System.Text.Json;

namespace ZovFramework;

/// <summary>What the client does about a result code.</summary>
public enum Verdict { Success, Tip, Restart, Quit, Nothing }

/// <summary>An answer of the game server, unscrambled and parsed.</summary>
public sealed record Reply(Json Body, int Result, string Text)
{
    const int BadRequest = -3;

    public Verdict Verdict => Result switch
    {
        >= 0 or -14 => Verdict.Success,
        -11 or -21 or (>= -4998 and <= -4001) => Verdict.Quit,
        >= -99 => Verdict.Tip,
        >= -3998 and <= -3001 => Verdict.Restart,
        _ => Verdict.Nothing,
    };

    /// <summary>The server will never take this request, however often it is sent.</summary>
    public bool Malformed => Result == BadRequest;

    /// <summary>The server's own sentence, unless the texts have more to say about it.</summary>
    public string Tip => $"{Spoken}-{Result}";

    string Sentence => Body["detail"]?.TextForm ?? "";

    /// <summary>Below the sentence stand the names that belong into its text. The code would read like a part of the last one.</summary>
    string Spoken => Sentence.Split('\n') is [var first, .. { Length: > 0 } names] && LocalModule.Local(first, "") is { Length: > 0 } text
        ? string.Format(text, names) + "\n"
        : LocalModule.Local(Sentence);

    /// <summary><see cref="Tip"/>, but <paramref name="key"/> where the texts know nothing of the server's sentence.</summary>
    public string TipOr(string key) => LocalModule.Local(Sentence, "") == "" ? key : Tip;

    /// <summary>Null for anything but a scrambled JSON object with a whole number as its "result".</summary>
    /// <param name="repair">Mends the doubled quotes that some servers put around stored lists.</param>
    public static Reply? Read(string scrambled, bool repair)
    {
        string text;
        try { text = AABB.UnscrambleReply(scrambled); }
        catch (FormatException) { return null; }
        // The repair also breaks sound replies, such as one that holds a list of empty texts.
        return (repair ? Parse(Repair(text)) : null) ?? Parse(text);
    }

    static string Repair(string text) => text.Replace("\\\"\"", "").Replace("\"\\\"", "").Replace("\"\"[", "\"[").Replace("]\"\"", "]\"");

    static Reply? Parse(string text)
    {
        try
        {
            return Json.Parse(text) is { Kind: JsonKind.Object } body && body["result"] is { Kind: JsonKind.Int } result
                ? new(body, result.Int, text)
                : null;
        }
        catch (JsonException) { return null; }
    }
}

/// <summary>What a request's callback asks of the reply first.</summary>
static class Replies
{
    extension(Json reply)
    {
        /// <summary>Callbacks also hear of other results that count as a success, such as 0.</summary>
        public bool IsAccepted => reply["result"] is { Kind: JsonKind.Int, Int: 1 };
    }
}
