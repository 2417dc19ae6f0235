using System.Runtime.Loader;
using System.Security.Cryptography;

namespace ZovFramework;

/// <summary>
/// Runs code that came with an update, if we signed it. A patch is 64 bytes of signature (ECDSA, P-256, SHA-256), then an assembly.
/// </summary>
public static class CodePatch
{
    const int SignatureLength = 64;

    /// <summary>Calls the assembly's static <c>Patch.Apply()</c>. False, with nothing loaded, when the signature is not ours.</summary>
    public static bool Load(byte[] patch)
    {
        if (!IsOurs(patch)) return false;
        var code = new AssemblyLoadContext(nameof(CodePatch)).LoadFromStream(new MemoryStream(patch[SignatureLength..]));
        (code.GetType("Patch")?.GetMethod("Apply") ?? throw new MissingMethodException("Patch", "Apply")).Invoke(null, null);
        return true;
    }

    static bool IsOurs(ReadOnlySpan<byte> patch)
    {
        if (Settings.Current.PatchPublicKey == "" || patch.Length <= SignatureLength) return false;
        using var key = ECDsa.Create();
        key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(Settings.Current.PatchPublicKey), out _);
        return key.VerifyData(patch[SignatureLength..], patch[..SignatureLength], HashAlgorithmName.SHA256);
    }
}
