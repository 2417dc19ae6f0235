namespace ZovFramework;

/// <summary>What the game asks of a phone, answered for a desktop: it has no mobile network and no advertising id.</summary>
public static partial class ZovExtern
{
    /// <summary>The same in every run on this device; a guest's account hangs on it.</summary>
    public static string DeviceBundleID() => Stage.Current.Device.Id;

    /// <summary>The world trembles for as many milliseconds as the pattern lasts; the interface stands still.</summary>
    public static void StartVibrator(long[] mpattern, int index) =>
        Stage.Current.Camera?.Node.Get<ZovGame.CameraShake>()?.Tremble(mpattern.Sum() / 1000f);
}
