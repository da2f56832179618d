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
        ("Prefabs/Prop.xml", "<o><QXPuppet/></o>"),
        ("CutScenes/Arrival.xml", """<o><TimelineDirector/><o name="Ship"/><ActivationTrack target="/Ship"><_clips><i duration="0.5"/></_clips></ActivationTrack></o>"""),
        ("CutScenes/Dusk.xml", """<o><TimelineDirector/><ScreenFadeTrack><clips><i duration="2" fadeType="Out"/></clips></ScreenFadeTrack></o>"""),
        ("CutScenes/Broken.xml", "<o/>"),
        ("Scenes/Town.xml", """<scene><o name="House"/></scene>"""),
        ("ScriptTable/English/Rules.txt", "rules"),
    ];

    public static string Folder { get; } = Compile(s_sources);

    /// <summary>Compiles texts by their paths into a store of their own, with the lists of its bundles.</summary>
    public static string Compile((string Path, string Text)[] sources)
    {
        var root = Directory.CreateTempSubdirectory("game-content-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(root, recursive: true);
        foreach (var (path, text) in sources)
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
