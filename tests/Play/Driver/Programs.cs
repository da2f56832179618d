using System.Diagnostics;

namespace Play.Driver;

/// <summary>Starts the built programs.</summary>
internal static class Programs
{
    /// <summary>The folder that holds all that is built: tests run from artifacts/bin/PROJECT/CONFIGURATION.</summary>
    private static readonly string s_artifacts = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../.."));

    /// <summary>The variable that says how many threads draw; two unless it is set.</summary>
    public const string DrawingThreads = "LP_NUM_THREADS";

    /// <summary>The runtime compiles anew, with more care, what is called often. A walk is too short for most of that to pay.</summary>
    private static readonly (string Name, string Value)[] s_hastyCompiler = [("DOTNET_TieredPGO", "0"), ("DOTNET_TC_CallCountThreshold", "300")];

    public static string Content { get; } = Path.Combine(s_artifacts, "content");

    /// <summary>Where the pictures stay for people to look at.</summary>
    public static string Screenshots { get; } = Directory.CreateDirectory(Path.Combine(s_artifacts, "screenshots")).FullName;

    /// <param name="locale">Language and country of the machine, which decide how the program begins.</param>
    public static Process Start(string project, VirtualScreen? screen, string[] arguments, bool talks = false, string locale = "en_US")
    {
        var configuration = Path.GetFileName(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory));
        var start = new ProcessStartInfo(Path.Combine(s_artifacts, "bin", project, configuration, project), arguments)
        {
            RedirectStandardInput = talks,
            RedirectStandardOutput = talks,
            RedirectStandardError = !talks,
        };
        start.Environment["DISPLAY"] = screen?.Name ?? "";
        start.Environment["LC_ALL"] = locale + ".UTF-8";
        // Drawing without a graphics card would take every core.
        start.Environment.TryAdd(DrawingThreads, "2");
        if (!RunningGame.DrawsAll)
            foreach (var (name, value) in s_hastyCompiler) start.Environment.TryAdd(name, value);
        return Process.Start(start)!;
    }
}
