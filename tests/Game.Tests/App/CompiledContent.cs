using ContentCompiler;
using ContentCompiler.Bundles;

namespace Game.Tests.App;

/// <summary>A little content, compiled once for all tests: what the program would find beside itself on a fresh machine.</summary>
internal static class CompiledContent
{
    private static readonly (string Path, string Text)[] s_sources =
    [
        ("UI/Hello.xml", "<o/>"),
        ("UI/Popup/Question.xml", "<o/>"),
        ("UI/Popup/Motto.txt", "onward"),
        ("Effects/FX_Spark.xml", "<o/>"),
        ("Scenes/Town.xml", """<scene><o name="House"/></scene>"""),
        ("ScriptTable/English/Rules.txt", "rules"),
    ];

    public static string Folder { get; } = Compile();

    private static string Compile()
    {
        var root = Directory.CreateTempSubdirectory("game-content-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(root, recursive: true);
        foreach (var (path, text) in s_sources)
        {
            var file = Path.Combine(root, "sources", path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file, text);
        }
        var store = Path.Combine(root, "store");
        var problems = Build.Run(Path.Combine(root, "sources"), store);
        if (problems.Count > 0) throw new InvalidDataException(string.Join('\n', problems));
        BundleLists.Write(store);
        return store;
    }
}
