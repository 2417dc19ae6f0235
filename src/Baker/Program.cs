using System.Diagnostics;
using Baker;
using Baker.Publishing;

// The two things that publishing asks for.
switch (args)
{
    case ["--icon", var file]:
        ProgramIcon.Write(file);
        return;
    case ["--licences", var published, var dependencies, var packages]:
        Licences.Gather(published, dependencies, packages);
        return;
}

// Usage: Baker [part of an archive's name ...]. Without names everything that changed is baked.
Job[] jobs =
[
    Baker.Art.ArtBaker.Job,
    Baker.Fonts.FontBaker.Job,
    new("resources/sounds", ["src/Baker/Sound"], Baker.Sound.Sounds.Bake),
    Baker.Tables.TableBaker.Job,
    Baker.Tables.TableBaker.Manifest,
];

if (!File.Exists(Path.Combine(Baked.Folder, Baker.Art.ArtBaker.Job.Output)))
    Console.WriteLine("The first bake fetches the fonts, draws every picture and synthesises every sound. It takes about a minute.");

Parallel.ForEach(jobs.Where(job => args.Length == 0 || args.Any(job.Output.Contains)), job =>
{
    var watch = Stopwatch.StartNew();
    try
    {
        if (job.Run(Job.Root, Baked.Folder)) Console.WriteLine($"baked {job.Output} in {watch.Elapsed.TotalSeconds:0.0} s");
    }
    catch (Exception error) when (Told(error) is { } told)
    {
        Console.Error.WriteLine(told.Message);
        Environment.ExitCode = 1;
    }
});

// Faulty content, a full disk or no network are told in a line; our own mistakes keep their stack.
static Exception? Told(Exception error) => error switch
{
    Baker.Tables.ContentException or IOException => error,
    AggregateException many => Told(many.InnerExceptions[0]),
    _ => null,
};
