using System.Reflection;
using Benchmarks;

// Usage: ./bench [name ...]. A line for each figure; exits 1 when one is over its budget.
if (args is [OneCore.Argument, var database]) return OneCore.Serve(database);

var benches = typeof(Reading).Assembly.GetTypes()
    .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public))
    .Where(method => method.IsDefined(typeof(BenchAttribute)))
    .ToDictionary(method => method.GetCustomAttribute<BenchAttribute>()!.Name, method => method.CreateDelegate<Func<IEnumerable<Reading>>>());
if (args.Except(benches.Keys).Any())
{
    Console.Error.WriteLine($"Benchmarks: {string.Join(' ', benches.Keys.Order())}");
    return 2;
}

bool over = false;
foreach (string name in args.Length > 0 ? args : [.. benches.Keys.Order()])
    foreach (var reading in benches[name]())
    {
        over |= reading.Over;
        Console.WriteLine($"{$"{name}: {reading.Name}",-60}{reading.Value,12:0.###} {reading.Unit,-8}{(reading.Budget is { } most ? $"budget {most}" : "")}{(reading.Over ? "  OVER" : "")}");
    }
return over ? 1 : 0;
