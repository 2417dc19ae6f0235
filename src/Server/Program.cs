/*
 * Runs the game server as a program of its own until SIGINT or SIGTERM arrives. It picks a
 * database file, lets the arguments override the defaults, starts a ServerHost and waits on a task
 * that the signal handler completes. The exit code is 0 after a signal, 1 when the port or the
 * database can't be opened, and 2 for bad arguments.
 */
using System.Net;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;
using Server;

var place = new IPEndPoint(IPAddress.Loopback, 8640);
const string World = "shared-world.db";
string database = Path.Combine(DataFolder.Current, World), former = Path.Combine(DataFolder.Usual, World);
// Worlds from before the server followed GILDWERK_DATA stay where they are.
if (!File.Exists(database) && File.Exists(former)) database = former;
var options = new ServerOptions { Database = database, RemovalCode = Settings.Current.RemovalCode };
// Arguments are read in pairs and a later pair wins. A last name without a value makes an array of
// one, which ends in the usage text.
foreach (string[] option in args.Chunk(2))
    switch (option)
    {
        case ["--listen", var address] when IPEndPoint.TryParse(address, out var parsed):
            place = parsed;
            break;
        case ["--database", var file]:
            options = options with { Database = file };
            break;
        case ["--store", "open" or "shut"]:
            options = options with { StoreOpen = option[1] == "open" };
            break;
        case ["--time-offset", var text] when int.TryParse(text, out int seconds):
            // An offset of 86400 puts the server's clock one day ahead.
            options = options with { Clock = () => DateTimeOffset.UtcNow.ToUnixTimeSeconds() + seconds };
            break;
        default:
            Console.Error.WriteLine($"Usage: Server [--listen {place}] [--database {database}] [--store open|shut] [--time-offset seconds]");
            return 2;
    }

var stopped = new TaskCompletionSource();
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
try
{
    using var host = ServerHost.Start(options, place);
    // The host makes its game server on first use. Forcing that here lets a failure reach the
    // catch below instead of a player's request.
    host.Check();
    Console.WriteLine($"The world in {options.Database} is open at {string.Join(" and ", host.AddressesForOthers)}");
    Console.WriteLine(IPAddress.IsLoopback(place.Address)
        ? $"Only this computer can reach it. To let friends in, add: --listen 0.0.0.0:{place.Port}"
        : "The line is not encrypted, and whoever knows a player's device id can play as that player: open it to friends only.");
    await stopped.Task;
    return 0;
}
catch (SocketException error)
{
    Console.Error.WriteLine($"Cannot listen at {place}: {error.Message}");
    return 1;
}
catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException or SqliteException)
{
    Console.Error.WriteLine($"Cannot open the world in {options.Database}: {error.Message}");
    return 1;
}

void Stop(PosixSignalContext signal)
{
    // Otherwise the signal's default handling would end the process before the host is disposed.
    signal.Cancel = true;
    // A second signal may find the task completed, where SetResult would throw.
    stopped.TrySetResult();
}
