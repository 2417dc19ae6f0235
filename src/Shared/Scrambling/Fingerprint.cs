using System.Security.Cryptography;
using System.Text;

namespace Shared;

/// <summary>Stands for an account's id wherever one is stored or reported: it tells accounts apart, and logs nobody in.</summary>
public static class Fingerprint
{
    const string Mark = "#";
    const int Bytes = 16;

    /// <summary>A fingerprint is its own.</summary>
    public static string Of(string accountId) => accountId.StartsWith(Mark, StringComparison.Ordinal)
        ? accountId
        : Mark + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Mark + accountId)), 0, Bytes);
}
