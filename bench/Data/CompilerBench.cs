using System.Diagnostics;

namespace Bench.Data;

/// <summary>How long somebody waits who changed one file: the whole compiler, from the start of its process, on a copy of the content.</summary>
[Bench("compiler")]
public static class CompilerBench
{
    private const string Compiler = "artifacts/bin/ContentCompiler/release/ContentCompiler";
    private const double PromisedSeconds = 2;
    private const int Rounds = 3;

    /// <summary>One of each kind, and a large one.</summary>
    private static readonly string[] s_changed =
    [
        "Tables/Items/ItemTable.Item.tsv", "Levels/Level_SaltFlats.level.xml", "Scenes/Cinderpines.xml", "UI_New/Widgets/Body.xml",
        "UI_New/Atlas/AT_Items.sprites.xml", "Models/Props/Barrel.model.xml", "Models/Players/Varnoth.model.xml", "Models/Players/Varnoth.clips.xml",
        "Sounds/Battle.sounds.xml", "Sounds/Music/Field.sounds.xml",
    ];

    public static void Run(Report report)
    {
        var root = Directory.CreateTempSubdirectory("compiler-bench-").FullName;
        try
        {
            var (content, store) = (Path.Combine(root, "content"), Path.Combine(root, "store"));
            Copy("content", content);
            report.Line($"{"everything",-44} {Compile(content, store),9:F2} s");
            foreach (var file in s_changed)
            {
                var seconds = Enumerable.Range(0, Rounds).Select(_ => CompileChanged(file, content, store)).Order().ElementAt(Rounds / 2);
                report.Line($"{file,-44} {seconds,9:F2} s, promised below {PromisedSeconds} s: {(seconds < PromisedSeconds ? "holds" : "MISSED")}");
            }
        }
        finally
        {
            Directory.Delete(root, recursive: true);
        }
    }

    private static double CompileChanged(string file, string content, string store)
    {
        File.AppendAllText(Path.Combine(content, file), "\n");
        return Compile(content, store);
    }

    private static double Compile(string content, string store)
    {
        var clock = Stopwatch.StartNew();
        using var compiler = Process.Start(new ProcessStartInfo(Compiler, [content, store]) { RedirectStandardOutput = true })!;
        compiler.StandardOutput.ReadToEnd();
        compiler.WaitForExit();
        return compiler.ExitCode == 0 ? clock.Elapsed.TotalSeconds : throw new InvalidDataException("The content does not compile.");
    }

    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in Directory.EnumerateFiles(from)) File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
        foreach (var folder in Directory.EnumerateDirectories(from)) Copy(folder, Path.Combine(to, Path.GetFileName(folder)));
    }
}
