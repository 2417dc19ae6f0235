using Server;

const string Name = "Gildwerk";

string data = DataFolder.Current;
string world = Path.Combine(data, "server.db");
using var log = new LogFile(Path.Combine(data, "logs"));
try
{
    Play();
    return 0;
}
catch (Exception error)
{
    Log.Error(error.ToString());
    Alert.Show(Name, $"{Name} had to stop: {error.Message} (more in {Path.Combine(data, "logs")})");
    return 1;
}

void Play()
{
    string[] baked = [Baked.Resources, Path.Combine(Baked.Folder, TableFiles.Bundle)];
    if (baked.FirstOrDefault(part => !Path.Exists(part)) is { } missing)
        throw new IOException($"{missing} is missing. Copy the game with all that lies beside it; in its source, ./play makes what is missing.");
    using var claim = ClaimDataFolder();
#if DEBUG
    StartUpCheck.Run();
#endif
    string preferences = Path.Combine(data, "preferences.json");
    var stage = new Stage(DateTime.UtcNow) { Device = Device.Real(data, world, preferences), Preferences = new(preferences) };
    stage.Web.Wire = new HttpWire();
    using var desktop = new Desktop(stage, Name);
    Boot.Prepare(stage);
    using var server = Settings.Current.Server == "" ? StartServer(stage) : null;
    using var reports = new AnalyticsFile(data);
    if (Settings.Current.Analytics) AnalyticsService.Sink = reports.Write;
    // A program for Windows carries its icon, painted for each size.
    if (!OperatingSystem.IsWindows()) desktop.Icon = stage.Assets.Find<Sprite>("Icons/gold");
    stage.Open("logo");
    WarmUp.Begin(stage, draws: desktop.UsesOpenGl);
    desktop.Run();
    ServerModule.LastUploads.Wait(TimeSpan.FromSeconds(3));
}

// Two games on one save would throw each other out in turn. The system lets go of the file however the game ends.
// One whose window has just closed still hands over its last changes, so the next one waits a moment.
FileStream ClaimDataFolder()
{
    for (int tries = 30; ; tries--)
        try
        {
            Directory.CreateDirectory(data);
            return new(Path.Combine(data, "running"), FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (Exception error) when (Disk.IsHeld(error) && tries > 0)
        {
            Thread.Sleep(100);
        }
        catch (Exception error) when (Disk.Refused(error))
        {
            throw new IOException(
                Disk.IsHeld(error) ? $"It is running already, with the saved game in {data}." : $"It can't save in {data}. {error.Message}", error);
        }
}

ServerHost StartServer(Stage stage)
{
    var server = ServerHost.Start(new()
    {
        Database = world,
        RemovalCode = Settings.Current.RemovalCode,
        OneDevice = true,
        Failed = error =>
        {
            Log.Error(error.ToString());
            if (error is NoSpareCopy) stage.Post(() => ServerModule.Instance.ErrFuncForTips("ErrorNoSpare", null));
        },
    });
    Settings.Current = Settings.Current with { Server = server.Address };
    return server;
}
