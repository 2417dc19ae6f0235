using System.Diagnostics;
using Baker;

// Usage: Baker [part of an archive's name ...]. Without names everything that changed is baked.
Job[] jobs =
[
    Baker.Art.ArtBaker.Job,
    Baker.Fonts.FontBaker.Job,
    new("resources/sounds", ["src/Baker/Sound"], Baker.Sound.Sounds.Bake),
    Baker.Tables.TableBaker.Job,
    Baker.Tables.TableBaker.Manifest,
];

Parallel.ForEach(jobs.Where(job => args.Length == 0 || args.Any(job.Output.Contains)), job =>
{
    var watch = Stopwatch.StartNew();
    try
    {
        if (job.Run(Job.Root, Baked.Folder)) Console.WriteLine($"baked {job.Output} in {watch.Elapsed.TotalSeconds:0.0} s");
    }
    catch (Baker.Tables.ContentException error)
    {
        Console.Error.WriteLine(error.Message);
        Environment.ExitCode = 1;
    }
});
