// What the game does not ask of its device.

using System.Security.Cryptography;

namespace ZovFramework;

public static partial class ZovExtern
{
    const string Unknown = "null";

    /// <summary>The id of this build.</summary>
    public static string SignatureMD5() => Stage.Current.Device.Build;

    public static string MCC() => Unknown;
    public static string MNC() => Unknown;
    public static string OSCOUNTRY() => Unknown;
    public static string OSLANG() => Unknown;
    public static string AdvertiseID() => Unknown;

    public static bool OneKeyGroup(string groupuin, string iOSkey, string androidkey) => false;

    /// <summary>The account module keeps the sign-in id itself.</summary>
    public static string ReadSdid() => "";
    public static void SaveSdid(string sdid) { }

    public static string GetMD5Hash(byte[] bytedata)
    {
        try
        {
            return Convert.ToHexStringLower(MD5.HashData(bytedata));
        }
        catch (Exception error)
        {
            throw new InvalidOperationException("GetMD5Hash() fail,error:" + error.Message, error);
        }
    }
}
