/*
 * Runs a job on a small source tree in a temporary folder and checks when it bakes again. The
 * constructor writes the inputs and bakes once, so a test starts from a finished archive, and Run
 * tells whether a bake took place. Rewriting the same text must not count as a change, but a
 * damaged archive must.
 */
using System.IO.Compression;

namespace Baker.Tests;

public sealed class JobTests : IDisposable
{
    readonly string root = Directory.CreateTempSubdirectory().FullName;
    readonly Job job = new("resources/songs", ["songs"], () => [("song.bytes", [1])]);

    public JobTests()
    {
        foreach (string file in (string[])["songs/old/one.txt", "Directory.Packages.props", "src/Baker/Job.cs", "other.txt"]) Write(file, "first");
        Run(job);
    }

    string Archive => Path.Combine(root, "baked", job.Output);

    public void Dispose() => Directory.Delete(root, recursive: true);

    [Theory]
    [InlineData("songs/old/one.txt", "second", true), InlineData("songs/two.txt", "", true), InlineData("baked/resources/songs", "damaged", true)]
    [InlineData("Directory.Packages.props", "a newer encoder", true), InlineData("src/Baker/Job.cs", "another kind of archive", true)]
    [InlineData("songs/old/one.txt", "first", false), InlineData("other.txt", "second", false)]
    public void OnlyWhatChangedIsBakedAgain(string file, string text, bool baked)
    {
        Write(file, text);

        Assert.Equal(baked, Run(job));
        // The second run finds nothing to do, which shows that the first one recorded the new
        // state.
        Assert.False(Run(job));
    }

    [Fact]
    public void ABakeThatFailsLeavesTheOldArchiveAndIsTriedAgain()
    {
        Write("songs/old/one.txt", "second");

        // The copy differs in its Bake alone, so the failure meets the same inputs and the same
        // archive.
        Assert.Throws<IOException>(() => Run(job with { Bake = () => throw new IOException() }));

        // The archive has to be closed again before the next run replaces it.
        using (var archive = ZipFile.OpenRead(Archive)) Assert.Single(archive.Entries);
        Assert.True(Run(job));
    }

    bool Run(Job one) => one.Run(root, Path.Combine(root, "baked"));

    void Write(string file, string text)
    {
        string path = Path.Combine(root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
