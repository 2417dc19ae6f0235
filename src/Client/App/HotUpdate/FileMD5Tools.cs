using System.Security.Cryptography;

namespace KastFramework;

/// <summary>The MD5 by which a bundle is told from another, as 32 upper-case digits.</summary>
public static class FileMD5Tools
{
    public static string MD5Stream(Stream stream) => Convert.ToHexString(MD5.HashData(stream));

    public static string MD5Stream(string filePath)
    {
        using var stream = File.OpenRead(filePath);
        return MD5Stream(stream);
    }
}
