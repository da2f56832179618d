using System.Globalization;

namespace Service;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Usage = """
        Service [OPTION]...
        Serves the game on free ports of this machine. The first line of its output is the address at which clients begin.
        It ends when its standard input does (Ctrl+D, or the end of the program that started it), but not before other
        clients of the same data folder have ended. Ctrl+C first tells the players, a second time it ends the service at once.
          --data FOLDER         where accounts and characters are kept; normally where the game keeps them
          --content FOLDER      the compiled content; normally the folder "content" beside the program or above it
          --language NAME       the language of the tables; normally English
          --app-version TEXT    the version of the client that is served; normally that of the content
          --app-id TEXT         the identifier of the client that is served
          --game-master ID      the development id of a game master; may be repeated
          --port NUMBER         where clients begin; normally a free one
          --farewell SECONDS    how long before its end at Ctrl+C players are told; normally 60
          --maintenance TEXT    let nobody in, and tell everybody why
          --page KIND=ADDRESS   a web page that players are offered: help, support, community, or download, where newer
                                versions of the game are; may be repeated
          --web-only            serve the web services alone
          --now TIME            begin at this time of day and year (for tests)
          --test                answer requests that only tests make
          --zone NUMBER         where new characters begin, however far the story would let them (for tests)
          --gate NUMBER         at which of its gates they arrive (for tests)
          --level NUMBER        the level of new characters (for tests)
          --quest NUMBER        with which quest new characters begin, as if they had done all before it (for tests)
          --messages NUMBER     how many a client may send each second; normally 200 (for tests that play faster than anybody)
        """;

    private static readonly string[] s_pages = ["help", "support", "community", "download"];

    public string Data { get; init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "lanternreach", "service");

    public string Content { get; init; } = FindContent();

    public string Language { get; init; } = "English";

    /// <summary>Null for that of the content.</summary>
    public string? AppVersion { get; init; }

    public string AppId { get; init; } = "lanternreach";

    public HashSet<string> GameMasters { get; init; } = [];

    /// <summary>0 for a free one.</summary>
    public int Port { get; init; }

    /// <summary>For how many seconds players are told that the service will end.</summary>
    public int Farewell { get; init; } = 60;

    /// <summary>Why nobody can play at the moment; null when everybody can.</summary>
    public string? Maintenance { get; init; }

    /// <summary>Addresses of pages by what they are about.</summary>
    public Dictionary<string, string> Pages { get; init; } = [];

    public bool WebOnly { get; init; }

    /// <summary>When the game begins; null for the time of the machine.</summary>
    public DateTime? Now { get; init; }

    /// <summary>Whether the clock can be moved on.</summary>
    public bool IsTest { get; init; }

    /// <summary>Where new characters begin; 0 for where the story does.</summary>
    public int Zone { get; init; }

    /// <summary>The gate at which new characters arrive there.</summary>
    public int Gate { get; init; }

    /// <summary>Of new characters.</summary>
    public short Level { get; init; } = 1;

    /// <summary>With which one of the story new characters begin; 0 for the first.</summary>
    public int Quest { get; init; }

    /// <summary>How many a client may send each second. Fighters send ten, and one client may speak for a party of eight.</summary>
    public int Messages { get; init; } = 200;

    /// <summary>Part of the address for signing in, so that no web page that a player opens can sign in for him.</summary>
    public string SignInKey { get; init; } = "";

    /// <summary>Null when the command line is not understood; <paramref name="trouble"/> says why.</summary>
    public static Options? Read(string[] arguments, out string trouble)
    {
        var options = new Options();
        trouble = "";
        for (var i = 0; i < arguments.Length; i++)
        {
            if (arguments[i] == "--web-only")
            {
                options = options with { WebOnly = true };
                continue;
            }
            if (arguments[i] == "--test")
            {
                options = options with { IsTest = true };
                continue;
            }
            var (name, value) = (arguments[i], i + 1 < arguments.Length ? arguments[++i] : "");
            switch (name)
            {
                case "--data" when value.Length > 0: options = options with { Data = value }; break;
                case "--content" when value.Length > 0: options = options with { Content = value }; break;
                case "--language": options = options with { Language = value }; break;
                case "--app-version": options = options with { AppVersion = value }; break;
                case "--app-id": options = options with { AppId = value }; break;
                case "--port" when ushort.TryParse(value, out var port): options = options with { Port = port }; break;
                case "--farewell" when ushort.TryParse(value, out var farewell): options = options with { Farewell = farewell }; break;
                case "--maintenance" when value.Length > 0: options = options with { Maintenance = value }; break;
                case "--page" when value.Split('=', 2) is [var kind, var page] && s_pages.Contains(kind) && IsWebAddress(page): options.Pages[kind] = page; break;
                case "--now" when DateTime.TryParse(value, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal, out var now):
                    options = options with { Now = now };
                    break;
                case "--zone" when int.TryParse(value, out var zone): options = options with { Zone = zone }; break;
                case "--gate" when int.TryParse(value, out var gate): options = options with { Gate = gate }; break;
                case "--level" when short.TryParse(value, out var level) && level > 0: options = options with { Level = level }; break;
                case "--quest" when int.TryParse(value, out var quest): options = options with { Quest = quest }; break;
                case "--messages" when int.TryParse(value, out var messages) && messages > 0: options = options with { Messages = messages }; break;
                case "--game-master": options.GameMasters.Add(value); break;
                default:
                    trouble = Usage.Contains($"  {name} ", StringComparison.Ordinal) ? $"{name} cannot be \"{value}\"." : $"There is no option {name}.";
                    return null;
            }
        }
        return options;
    }

    private static bool IsWebAddress(string text) => Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    /// <summary>Beside an installed program, or where it is built: the nearest folder upwards that has compiled tables.</summary>
    private static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(Path.Combine(content, "scripttable"))) return content;
        }
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
