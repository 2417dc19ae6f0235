using System.Text.Json;

namespace Server;

/// <summary>Ends a request with a result code and a sentence for the player, and undoes what it has written.</summary>
sealed class Refusal(int code, string sentence) : Exception(sentence)
{
    // The range of a code tells the client what to do after the tip: go on (above -100), log in again (-3xxx) or quit (-4xxx).
    public const int TooPoor = -1;
    public const int AlreadyTaken = -2;
    public const int BadRequest = -3;
    public const int NotAllowed = -4;
    public const int Stumbled = -9;
    public const int LogInAgain = -3001;
    public const int BadSignature = -3002;
    public const int Quit = -4001;

    public int Code => code;

    public static Refusal Malformed(string sentence) => new(BadRequest, sentence);

    public string ToJson() => JsonSerializer.Serialize(new { result = code, detail = Message });
}
