using System.Security.Cryptography;

namespace ZovFramework;

/// <summary>What the game asks of a phone, answered for a desktop: it has no mobile network and no advertising id.</summary>
public static class ZovExtern
{
    const string Unknown = "null";

    /// <summary>The same in every run on this device; a guest's account hangs on it.</summary>
    public static string DeviceBundleID() => Stage.Current.Device.Id;
    /// <summary>The id of this build.</summary>
    public static string SignatureMD5() => Stage.Current.Device.Build;

    public static string MCC() => Unknown;
    public static string MNC() => Unknown;
    public static string OSCOUNTRY() => Unknown;
    public static string OSLANG() => Unknown;
    public static string AdvertiseID() => Unknown;

    public static bool OneKeyGroup(string groupuin, string iOSkey, string androidkey) => false;

    /// <summary>The world trembles for as many milliseconds as the pattern lasts; the interface stands still.</summary>
    public static void StartVibrator(long[] mpattern, int index) =>
        Stage.Current.Camera?.Node.Get<ZovGame.CameraShake>()?.Tremble(mpattern.Sum() / 1000f);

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
