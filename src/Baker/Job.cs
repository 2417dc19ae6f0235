using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Baker;

/// <summary>One archive of the baked folder and what it is made from. It is baked again only when its sources changed.</summary>
/// <param name="Output">Its path in the baked folder.</param>
/// <param name="Sources">Files and folders, from the top of the source tree.</param>
/// <param name="Bake">Gives the entries by name; the ending of a name tells its kind.</param>
public sealed record Job(string Output, string[] Sources, Func<IEnumerable<(string Name, byte[] Bytes)>> Bake)
{
    /// <summary>What every archive depends on: the versions of the libraries that paint and encode, and the way it is packed.</summary>
    static readonly string[] Tools = ["Directory.Packages.props", "src/Baker/Job.cs"];

    public static string Root => Path.GetDirectoryName(Baked.Folder)!;

    /// <summary>False when there was nothing to do.</summary>
    public bool Run(string root, string baked)
    {
        string file = Path.Combine(baked, Output), stamp = Stamp(root);
        if (StampOf(file) == stamp) return false;
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        var entries = Bake().OrderBy(entry => entry.Name, StringComparer.Ordinal).ToList();
        // Written aside first: a bake that is cut short leaves the old archive whole.
        string aside = file + ".new";
        using (var archive = new ZipArchive(File.Create(aside), ZipArchiveMode.Create) { Comment = stamp })
            foreach (var (name, bytes) in entries)
            {
                using var entry = archive.CreateEntry(name, CompressionLevel.NoCompression).Open();
                entry.Write(bytes);
            }
        File.Move(aside, file, overwrite: true);
        return true;
    }

    string Stamp(string root)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in Sources.Concat(Tools).SelectMany(source => Files(Path.Combine(root, source))).Order(StringComparer.Ordinal))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, file)));
            hash.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    static string[] Files(string path) => Directory.Exists(path) ? Directory.GetFiles(path, "*", SearchOption.AllDirectories) : [path];

    static string? StampOf(string file)
    {
        try
        {
            using var archive = ZipFile.OpenRead(file);
            return archive.Comment;
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            return null;
        }
    }
}
