namespace Client;

/// <summary>What the command line asks for.</summary>
internal sealed record Options
{
    public const string Usage = """
        Lanternreach [OPTION]...
          --content FOLDER    the compiled content; normally the folder "content" beside the program
          --data FOLDER       where settings, caches and the log are kept; normally the user's own data folder
          --server ADDRESS    the client information of the service to play on; normally the program starts one of its own
          --offline           play alone, on the program's own offline servers
          --headless          run without a window
          --frames N          end after so many frames
          --screenshot FILE   save the last frame of --frames as a picture
          --inspect           answer a test's questions: lines on standard input and output
        """;

    public string Content { get; private set; } = Path.Combine(AppContext.BaseDirectory, "content");

    public string Data { get; private set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "lanternreach");

    /// <summary>Null when the program starts a service of its own.</summary>
    public string? Server { get; private set; }

    public bool Offline { get; private set; }

    public bool Headless { get; private set; }

    public long Frames { get; private set; } = long.MaxValue;

    public string? Screenshot { get; private set; }

    public bool Inspect { get; private set; }

    /// <summary>Null when the command line is not understood.</summary>
    public static Options? Read(string[] arguments)
    {
        var options = new Options();
        for (var i = 0; i < arguments.Length; i++)
        {
            switch (arguments[i])
            {
                case "--content" when i + 1 < arguments.Length: options.Content = arguments[++i]; break;
                case "--data" when i + 1 < arguments.Length: options.Data = arguments[++i]; break;
                case "--screenshot" when i + 1 < arguments.Length: options.Screenshot = arguments[++i]; break;
                case "--frames" when i + 1 < arguments.Length && long.TryParse(arguments[++i], out var frames) && frames > 0:
                    options.Frames = frames;
                    break;
                case "--server" when i + 1 < arguments.Length && IsWebAddress(arguments[i + 1]): options.Server = arguments[++i]; break;
                case "--offline": options.Offline = true; break;
                case "--headless": options.Headless = true; break;
                case "--inspect": options.Inspect = true; break;
                default: return null;
            }
        }
        return options.Offline && options.Server != null ? null : options;
    }

    private static bool IsWebAddress(string text) => Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";
}
