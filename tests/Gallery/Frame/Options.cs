/*
 * Turns the command line into a record of options, walking the arguments once from left to right.
 * An option with a value takes the next argument and moves the index past it. What is unknown,
 * lacks its value or has a bad number falls through to the default case and gives null. A later
 * option replaces an earlier one of the same kind.
 */
namespace Gallery;

/// <summary>What the command line asks for.</summary>
internal sealed record Options(string? Scene, bool List, string? Screenshot, string? All, string? Sheets, int Frames, string? Effects = null, string Only = "", int Width = 1280, int Height = 720, int Every = 0)
{
    public const string Usage = "Gallery [NAME] [--list] [--screenshot FILE | --all FOLDER] [--frames N [--every N]] [--size WIDTHxHEIGHT] [--korean] [--sheets FOLDER | --effects FOLDER [PART OF A NAME]]";

    /// <summary>The compiled content, which lies beside the folder of the programs.</summary>
    public static string Content => Path.Combine(AppContext.BaseDirectory, "../../../content");

    /// <summary>The language of the texts that come from the tables.</summary>
    public static string Language { get; private set; } = "English";

    public static Options? Read(string[] arguments)
    {
        var options = new Options(null, false, null, null, null, 0);
        for (var i = 0; i < arguments.Length; i++)
        {
            var next = i + 1 < arguments.Length ? arguments[i + 1] : null;
            switch (arguments[i])
            {
                case "--list":
                    options = options with { List = true };
                    break;
                case "--screenshot" when next != null:
                    options = options with { Screenshot = next };
                    i++;
                    break;
                case "--all" when next != null:
                    options = options with { All = next };
                    i++;
                    break;
                case "--sheets" when next != null:
                    options = options with { Sheets = next };
                    i++;
                    break;
                case "--effects" when next != null:
                    // The argument after the folder becomes Only, whatever it looks like, so other
                    // options belong before this one. When it is absent, Only is empty and the
                    // extra step merely ends the loop.
                    options = options with { Effects = next, Only = i + 2 < arguments.Length ? arguments[i + 2] : "" };
                    i += 2;
                    break;
                // TryParse refuses null, so a missing number ends in the default case too.
                case "--frames" when int.TryParse(next, out var frames):
                    options = options with { Frames = frames };
                    i++;
                    break;
                case "--every" when int.TryParse(next, out var every):
                    options = options with { Every = every };
                    i++;
                    break;
                // "800x600" gives 800 and 600; "800" or "800x600x2" does not split into exactly
                // two parts and is refused.
                case "--size" when next?.Split('x') is [var width, var height] && int.TryParse(width, out var w) && int.TryParse(height, out var h):
                    options = options with { Width = w, Height = h };
                    i++;
                    break;
                case "--korean":
                    // This is static, not part of the record, so it holds for the whole process.
                    Language = "Korean";
                    break;
                // A second plain name finds Scene already set and makes Read return null.
                case var name when !name.StartsWith('-') && options.Scene == null:
                    options = options with { Scene = name };
                    break;
                default: return null;
            }
        }
        return options;
    }
}
