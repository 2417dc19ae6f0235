using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Server;

var place = new IPEndPoint(IPAddress.Loopback, 8640);
string dataFolder = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
string database = Path.Combine(dataFolder, "Gildwerk", "shared-world.db");
foreach (string[] option in args.Chunk(2))
    switch (option)
    {
        case ["--listen", var address] when IPEndPoint.TryParse(address, out var parsed):
            place = parsed;
            break;
        case ["--database", var file]:
            database = file;
            break;
        default:
            Console.Error.WriteLine($"Usage: Server [--listen {place}] [--database {database}]");
            return 2;
    }

var stopped = new TaskCompletionSource();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
try
{
    using var host = ServerHost.Start(new() { Database = database, RemovalCode = Settings.Current.RemovalCode }, place);
    Console.WriteLine($"The world in {database} is open at {host.Address}");
    if (!IPAddress.IsLoopback(place.Address))
        Console.WriteLine("The line is not encrypted, and whoever knows a player's device id can play as that player: open it to friends only.");
    await stopped.Task;
    return 0;
}
catch (SocketException error)
{
    Console.Error.WriteLine($"Cannot listen at {place}: {error.Message}");
    return 1;
}

void Stop(PosixSignalContext signal)
{
    signal.Cancel = true;
    stopped.TrySetResult();
}
