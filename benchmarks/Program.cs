/*
 * Collects the public static methods marked with BenchAttribute by name and runs those that the
 * command line asks for. A single name runs in this process; several names, or none, make the
 * program start itself once for each, and every such child takes the single-name path. The
 * argument patterns come first, because some benchmarks start this same assembly as their helper
 * and read what it prints.
 */
using System.Diagnostics;
using System.Reflection;
using Benchmarks;

// Usage: ./bench [name ...]. A line for each figure; exits 1 when one is over its budget.
if (args is [OneCore.Argument, var database]) return OneCore.Serve(database);
if (args is [Careers.Argument, var seed, var days, var plays]) return Careers.Play(int.Parse(seed), double.Parse(days), plays);
if (args is [Opening.Argument, var what]) return Opening.Sit(what);
if (args is [Evenings.Argument]) return Crew.Sit(Evenings.Play);
if (args is [Histories.Argument]) return Crew.Sit(Histories.Play);

// Two benchmarks of one name make ToDictionary throw, and a marked method that takes parameters or
// returns another type makes CreateDelegate throw.
var benches = typeof(Reading).Assembly.GetTypes()
    .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
    .Where(method => method.IsDefined(typeof(BenchAttribute)))
    .ToDictionary(method => method.GetCustomAttribute<BenchAttribute>()!.Name, method => method.CreateDelegate<Func<IEnumerable<Reading>>>());
if (args.Except(benches.Keys).Any())
{
    Console.Error.WriteLine($"Benchmarks: {string.Join(' ', benches.Keys.Order())}");
    return 2;
}

if (args is [var only]) return Run(only) ? 0 : 1;
var brief = benches.Keys.Where(name => !benches[name].Method.GetCustomAttribute<BenchAttribute>()!.Long);
// Count goes through all the names where All would stop at the first failure, so one benchmark
// over its budget does not keep the rest from printing.
return (args.Length > 0 ? args : [.. brief.Order()]).Count(name => !RunApart(name)) == 0 ? 0 : 1;

bool Run(string name)
{
    bool kept = true;
    foreach (var reading in benches[name]())
    {
        kept &= !reading.Over;
        string budget = reading.Budget is { } most ? $"budget {most}" : reading.Least is { } least ? $"at least {least}" : "";
        Console.WriteLine($"{$"{name}: {reading.Name}",-60}{reading.Value,12:0.###} {reading.Unit,-8}{budget}{(reading.Over ? "  OVER" : "")}");
    }
    return kept;
}

// In a process of its own: memory, cold times and the graphics driver's settings must not depend on what ran before.
static bool RunApart(string name)
{
    using var bench = Process.Start("dotnet", [typeof(Reading).Assembly.Location, name]);
    bench.WaitForExit();
    return bench.ExitCode == 0;
}
