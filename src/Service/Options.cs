namespace Service;

/// <summary>What the command line asks for.</summary>
public sealed record Options
{
    public const string Usage = """
        Service [OPTION]...
        Serves the game on free ports of this machine until its standard input ends. The first line of its output is the
        address at which clients begin.
          --data FOLDER         where accounts and characters are kept
          --content FOLDER      the compiled content
          --language NAME       the language of the tables; normally English
          --app-version TEXT    the version of the client that is served
          --app-id TEXT         the identifier of the client that is served
          --game-master ID      the development id of a game master; may be repeated
          --port NUMBER         where clients begin; normally a free one
          --web-only            serve the web services alone
        """;

    public string Data { get; init; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "lanternreach", "service");

    public string Content { get; init; } = Path.Combine(AppContext.BaseDirectory, "content");

    public string Language { get; init; } = "English";

    public string AppVersion { get; init; } = "1.0";

    public string AppId { get; init; } = "lanternreach";

    public HashSet<string> GameMasters { get; init; } = [];

    /// <summary>0 for a free one.</summary>
    public int Port { get; init; }

    public bool WebOnly { get; init; }

    /// <summary>Null when the command line is not understood.</summary>
    public static Options? Read(string[] arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i++)
        {
            if (arguments[i] == "--web-only")
            {
                options = options with { WebOnly = true };
                continue;
            }
            if (i + 1 >= arguments.Length) return null;
            var (name, value) = (arguments[i], arguments[++i]);
            switch (name)
            {
                case "--data": options = options with { Data = value }; break;
                case "--content": options = options with { Content = value }; break;
                case "--language": options = options with { Language = value }; break;
                case "--app-version": options = options with { AppVersion = value }; break;
                case "--app-id": options = options with { AppId = value }; break;
                case "--port" when ushort.TryParse(value, out var port): options = options with { Port = port }; break;
                case "--game-master": options.GameMasters.Add(value); break;
                default: return null;
            }
        }
        return options;
    }
}
