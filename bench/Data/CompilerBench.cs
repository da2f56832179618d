/*
 * Times the content compiler as a separate process on a temporary copy of the content. The first
 * compile starts with a store folder that does not exist yet; the later ones get the same store
 * again after a single file was changed. The copy is deleted at the end, even if a compile fails.
 */
using System.Diagnostics;

namespace Bench.Data;

/// <summary>How long somebody waits who changed one file: the whole compiler, from the start of its process, on a copy of the content.</summary>
[Bench("compiler")]
public static class CompilerBench
{
    /// <summary>
    /// This path and the "content" folder are relative, so the bench has to be started from the
    /// directory that holds both.
    /// </summary>
    private const string Compiler = "artifacts/bin/ContentCompiler/release/ContentCompiler";
    private const double PromisedSeconds = 2;
    private const int Rounds = 3;

    /// <summary>One of each kind, and a large one; each with a word that is exchanged to and fro, so that there is something to make anew.</summary>
    private static readonly (string File, string Word, string Other)[] s_changed =
    [
        ("Tables/Items/ItemTable.Item.tsv", "Icon_Potion01", "Icon_Potion02"),
        ("Levels/Level_SaltFlats.level.xml", "turn=\"270\"", "turn=\"271\""),
        ("Scenes/Cinderpines.xml", "fogDensity=\"0.016\"", "fogDensity=\"0.017\""),
        ("UI_New/Blocks/Body.xml", "fontSize=\"18\"", "fontSize=\"17\""),
        ("UI_New/Atlas/AT_Items.sprites.xml", "turn=\"-50 70 0\"", "turn=\"-50 71 0\""),
        ("Models/Props/Barrel.model.xml", "to=\"plank\"", "to=\"wood\""),
        ("Models/Players/Varnoth.model.xml", "0.1 0.14 0.11;", "0.1 0.15 0.11;"),
        ("Models/Players/Varnoth.clips.xml", "chest=\"3 0 0\"", "chest=\"4 0 0\""),
        ("Sounds/Battle.sounds.xml", "length=\"0.13\"", "length=\"0.14\""),
        ("Sounds/Music/Field.sounds.xml", "B5:3", "D5:3"),
    ];

    public static void Run(Report report)
    {
        var root = Directory.CreateTempSubdirectory("compiler-bench-").FullName;
        try
        {
            var (content, store) = (Path.Combine(root, "content"), Path.Combine(root, "store"));
            Copy("content", content);
            report.Line($"{"everything",-44} {Compile(content, store),9:F2} s");
            foreach (var change in s_changed)
            {
                // The middle of the three sorted times, so that one slow or fast round does not
                // decide. The sort also forces all the rounds to run here, one after another.
                var seconds = Enumerable.Range(0, Rounds).Select(_ => CompileChanged(change, content, store)).Order().ElementAt(Rounds / 2);
                report.Line($"{change.File,-44} {seconds,9:F2} s, promised below {PromisedSeconds} s: {(seconds < PromisedSeconds ? "holds" : "MISSED")}");
            }
        }
        finally
        {
            Directory.Delete(root, recursive: true);
        }
    }

    private static double CompileChanged((string File, string Word, string Other) change, string content, string store)
    {
        var file = Path.Combine(content, change.File);
        var text = File.ReadAllText(file);
        var changed = text.Replace(change.Word, change.Other);
        // Round one puts Other in place of Word. In round two Word is gone, the first replacement
        // changes nothing, and so the text is turned back. Thus each round finds a file that
        // differs from the one last compiled.
        File.WriteAllText(file, changed == text ? text.Replace(change.Other, change.Word) : changed);
        return Compile(content, store);
    }

    private static double Compile(string content, string store)
    {
        var clock = Stopwatch.StartNew();
        using var compiler = Process.Start(new ProcessStartInfo(Compiler, [content, store]) { RedirectStandardOutput = true })!;
        // Reading to the end before waiting keeps the compiler from blocking on a full output
        // pipe.
        compiler.StandardOutput.ReadToEnd();
        compiler.WaitForExit();
        // The time includes the start and end of the process. A failed compile throws, because its
        // time would say nothing.
        return compiler.ExitCode == 0 ? clock.Elapsed.TotalSeconds : throw new InvalidDataException("The content does not compile.");
    }

    private static void Copy(string from, string to)
    {
        Directory.CreateDirectory(to);
        foreach (var file in Directory.EnumerateFiles(from)) File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
        foreach (var folder in Directory.EnumerateDirectories(from)) Copy(folder, Path.Combine(to, Path.GetFileName(folder)));
    }
}
