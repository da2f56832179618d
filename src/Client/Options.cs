/*
 * Turns the command line into one set of choices, or into a message that says why it cannot. Read
 * offers each name first to Switch, which knows the options that stand alone, and then to Set,
 * which takes the next argument as the value. What nobody names keeps the default at its property.
 * The setters are private, so the choices stay as they are once Read has returned. FindVersion and
 * FindDataTrouble look at the disk in the folders chosen, so they come after Read.
 */
namespace Client;

/// <summary>What the command line asks for.</summary>
internal sealed record Options
{
    public const string Usage = """
        Lanternreach [OPTION]...
          --content FOLDER    the compiled content; normally the folder "content" beside the program
          --data FOLDER       where settings, caches and the log are kept; normally the user's own data folder
          --server ADDRESS    the client information of the service to play on; normally the program starts one of its own
          --offline           look around alone, without progress: nothing is earned or kept
          --wallet            exchange tokens on a server elsewhere, too, although whoever stands between can read the wallet's password
          --tools             the developers' console, with the key left of 1; servers still refuse what only game masters may ask
          --headless          run without a window
          --frames N          end after so many frames
          --screenshot FILE   save the last frame of --frames as a picture
          --inspect           answer a test's questions: lines on standard input and output
          --sparing           draw a picture a second, for tests that look at none
        """;

    /// <summary>
    /// Starts from the program's own folder, not the working directory, so it holds wherever the
    /// program is started from.
    /// </summary>
    public string Content { get; private set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>
    /// Without Create, GetFolderPath gives an empty string for a folder that does not exist yet,
    /// and the data would land beneath the working directory.
    /// </summary>
    public string Data { get; private set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "lanternreach");

    /// <summary>Null when the program starts a service of its own.</summary>
    public string? Server { get; private set; }

    public bool Offline { get; private set; }

    public bool Tools { get; private set; }

    /// <summary>A wallet's password may go to a server that is not on this machine.</summary>
    public bool Wallet { get; private set; }

    public bool Headless { get; private set; }

    public long Frames { get; private set; } = long.MaxValue;

    public string? Screenshot { get; private set; }

    public bool Inspect { get; private set; }

    public bool Sparing { get; private set; }

    /// <summary>Null when the command line is not understood; <paramref name="trouble"/> says why.</summary>
    public static Options? Read(string[] arguments, out string trouble)
    {
        var options = new Options();
        trouble = "";
        for (var i = 0; i < arguments.Length && trouble.Length == 0; i++)
        {
            if (options.Switch(arguments[i])) continue;
            // Stepping i here skips the value: with "--frames 10 --offline" the loop goes from 0
            // to 2. A name at the very end gets an empty value, which Set turns down.
            trouble = i + 1 < arguments.Length ? options.Set(arguments[i], arguments[++i]) : options.Set(arguments[i], "");
        }
        // Asked only after the loop, since the two options may come in either order.
        if (trouble.Length == 0 && options is { Offline: true, Server: not null }) trouble = "--offline plays on no server: leave it out, or --server.";
        return trouble.Length == 0 ? options : null;
    }

    /// <summary>The game's version, which its content tells.</summary>
    public string FindVersion()
    {
        var file = Path.Combine(Content, "version.txt");
        return File.Exists(file) ? File.ReadAllText(file).Trim() : "1.0";
    }

    /// <summary>Why nothing can be kept in the data folder; null when it can.</summary>
    public string? FindDataTrouble()
    {
        try
        {
            Directory.CreateDirectory(Data);
            // Only writing shows whether the folder takes files. The process number keeps programs
            // that start together from using one file, and closing it deletes it.
            File.Create(Path.Combine(Data, $"trial-{Environment.ProcessId}"), 1, FileOptions.DeleteOnClose).Dispose();
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return $"Nothing can be kept in {Data}. Name another folder with --data. ({exception.Message})";
        }
    }

    private bool Switch(string name)
    {
        switch (name)
        {
            // The assignment yields true, which tells Read that the name is dealt with and takes
            // no value.
            case "--offline": return Offline = true;
            case "--tools": return Tools = true;
            case "--wallet": return Wallet = true;
            case "--headless": return Headless = true;
            case "--inspect": return Inspect = true;
            case "--sparing": return Sparing = true;
            default: return false;
        }
    }

    /// <summary>What is wrong with it; empty for nothing.</summary>
    private string Set(string name, string value)
    {
        // Order matters: a case with a condition stands before the plain one of the same name,
        // which catches what failed it. So "--frames 0" parses, fails the test and gets the
        // message.
        switch (name)
        {
            case "--content" when value.Length > 0: Content = value; return "";
            case "--data" when value.Length > 0: Data = value; return "";
            case "--screenshot" when value.Length > 0: Screenshot = value; return "";
            case "--content" or "--data" or "--screenshot": return $"{name} needs a path.";
            // At least 1, because the program runs Frames - 1 frames and then one more, the one
            // for the screenshot.
            case "--frames" when long.TryParse(value, out var frames) && frames > 0: Frames = frames; return "";
            case "--frames": return $"{name} needs a number from 1 on.";
            case "--server" when IsWebAddress(value): Server = value; return "";
            case "--server": return $"{name} needs an address that begins with http:// or https://.";
            default: return $"There is no option {name}.";
        }
    }

    private static bool IsWebAddress(string text) => Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";
}
