using System.Net.NetworkInformation;
using System.Text;

namespace Engine;

/// <summary>The computer that the game runs on. A new one is made up and touches nothing real; a test sets what it needs.</summary>
public sealed class Device
{
    public const int English = 10;

    const int French = 14, German = 15, Italian = 21, Japanese = 22, Korean = 23, Portuguese = 28, Spanish = 34;
    const int Thai = 36, Vietnamese = 39, SimplifiedChinese = 40, TraditionalChinese = 41;
    const string IdFormat = "N";

    /// <summary>The same in every run on this computer.</summary>
    public string Id { get; set; } = NewId();
    /// <summary>The player's system language, numbered as in <see cref="LanguageOf"/>.</summary>
    public int Language { get; set; } = English;
    public string LanguageName => Language switch
    {
        English => "English",
        French => "French",
        German => "German",
        Italian => "Italian",
        Japanese => "Japanese",
        Korean => "Korean",
        Portuguese => "Portuguese",
        Spanish => "Spanish",
        Thai => "Thai",
        Vietnamese => "Vietnamese",
        SimplifiedChinese => "ChineseSimplified",
        TraditionalChinese => "ChineseTraditional",
        _ => "Unknown",
    };
    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    public string AppName { get; set; } = "";
    public string Package { get; set; } = "";
    public string Version { get; set; } = "";
    /// <summary>Differs whenever the program's code does.</summary>
    public string Build { get; set; } = "";

    /// <summary>Where the game may write. Whoever writes there first makes the folder.</summary>
    public string DataFolder { get; set; } = Path.Combine(Path.GetTempPath(), $"stage-{Guid.NewGuid():N}");
    /// <summary>What came with the program, only to be read.</summary>
    public string ShippedFolder { get; set; } = "";

    public Func<bool> Network { get; set; } = () => true;
    public bool Reachable => Network();

    /// <summary>Null keeps the screen awake. Any number of seconds lets it sleep; on a desktop the system says when.</summary>
    public float? SleepTimeout { get; set; } = 0;
    /// <summary>True once the game asked to end. The window closes after this frame.</summary>
    public bool Quitting { get; private set; }

    public event Action<string>? LinkOpened;

    /// <summary>This very computer. Its id is drawn once and kept in the data folder, which is closed to other users.</summary>
    /// <param name="opened">Files that are of no use without the id.</param>
    /// <exception cref="IOException">The id is lost or out of reach. With another one the player would begin anew, so none is drawn.</exception>
    public static Device Real(string dataFolder, params IEnumerable<string> opened)
    {
        Disk.MakePrivate(dataFolder);
        string id = IdIn(Path.Combine(dataFolder, "device-id"), opened);
        return new() { Id = id, DataFolder = dataFolder, Zone = TimeZoneInfo.Local, Network = NetworkInterface.GetIsNetworkAvailable };
    }

    /// <summary>The number of a language such as "pt" with its country such as "BR", or null for one that has none.</summary>
    public static int? LanguageOf(string language, string? country) => language switch
    {
        "en" => English,
        "fr" => French,
        "de" => German,
        "it" => Italian,
        "ja" => Japanese,
        "ko" => Korean,
        "pt" => Portuguese,
        "es" => Spanish,
        "th" => Thai,
        "vi" => Vietnamese,
        "zh" => country is "TW" or "HK" or "MO" ? TraditionalChinese : SimplifiedChinese,
        _ => null,
    };

    /// <summary>What the player's own clock shows at a moment given in UTC.</summary>
    public DateTime Local(DateTime utc) => TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc, DateTimeKind.Utc), Zone);

    /// <summary>Shows a page in the browser or begins a mail. Any other kind of address could start a program, and is refused.</summary>
    public void OpenLink(string address)
    {
        if (Uri.TryCreate(address, UriKind.Absolute, out var link) && link.Scheme is "http" or "https" or "mailto")
            LinkOpened?.Invoke(address);
        else Log.Warning($"Not a link: {address}");
    }

    public void Quit() => Quitting = true;

    static string IdIn(string file, IEnumerable<string> opened)
    {
        string id = NewId();
        bool known = File.Exists(file);
        if (!known && opened.Any(File.Exists)) throw Lost(file, "missing");
        try
        {
            if (known) id = File.ReadAllText(file).Trim();
            else Disk.Replace(file, stream => stream.Write(Encoding.ASCII.GetBytes(id)));
        }
        catch (Exception error) when (Disk.Refused(error))
        {
            throw new IOException($"The key to your saved game is out of reach. {error.Message} Start the game again once that is mended.", error);
        }
        return Guid.TryParseExact(id, IdFormat, out _) ? id : throw Lost(file, "damaged");
    }

    static string NewId() => Guid.NewGuid().ToString(IdFormat);

    static IOException Lost(string file, string how) => new(
        $"{file} is {how}. It is the only key to your saved game: put it back as it was. To begin a new game, move the whole folder away.");
}
