using ContentCompiler;
using ContentCompiler.Bundles;
using Engine.Tests.Web;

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
        ("CutScenes/Broken.xml", "<o/>"),
        ("Scenes/Town.xml", """<scene><o name="House"/></scene>"""),
        ("ScriptTable/English/Rules.txt", "rules"),
    ];

    public static string Folder { get; } = Compile();

    /// <summary>A server that has what the program brought along, as on a fresh machine.</summary>
    public static WebServer Serve()
    {
        var server = new WebServer();
        foreach (var (url, set) in (ReadOnlySpan<(string, string)>)[("res", "resources"), ("english", "english")])
        {
            server.Answers[$"/{url}/{url}"] = File.ReadAllBytes(Path.Combine(Folder, "bundles", set + ".bundle"));
            server.Answers[$"/{url}/bundlesizeinfo"] = File.ReadAllBytes(Path.Combine(Folder, "bundles", set + "-sizes.txt"));
        }
        return server;
    }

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
