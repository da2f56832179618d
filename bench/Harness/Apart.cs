using System.Diagnostics;

namespace Bench;

/// <summary>
/// Measures parts of a subject in processes of their own, each with code that the compiler has made fast for this part alone.
/// </summary>
internal static class Apart
{
    private const string Variable = "BENCH_PART";

    /// <summary>The part that this process is to measure; null in the one that compares them.</summary>
    public static string? Part => Environment.GetEnvironmentVariable(Variable);

    /// <summary>The lines that the measuring process writes.</summary>
    public static string[] Measure(string subject, string part)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, subject) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment[Variable] = part;
        using var process = Process.Start(start)!;
        process.BeginErrorReadLine();
        return process.StandardOutput.ReadToEnd().Trim().Split('\n');
    }
}
