using ContentCompiler;
using ContentCompiler.Bundles;
using Engine.Tests.Web;

namespace Game.Tests.Data;

/// <summary>The tables that the game is shipped with, compiled once, and a server that tells clients of them.</summary>
internal static class GameTables
{
    public static string Folder { get; } = Compile();

    /// <summary>Has the client open the tables of a language as after a download.</summary>
    public static IEnumerable<object?> Open(WebServer server, string folder, string language)
    {
        foreach (var set in (string[])["resources", language])
        {
            server.Answers[$"/{set}/{set}"] = File.ReadAllBytes(Path.Combine(folder, "bundles", set + ".bundle"));
            server.Answers[$"/{set}/bundlesizeinfo"] = File.ReadAllBytes(Path.Combine(folder, "bundles", set + "-sizes.txt"));
        }
        var bundles = Global.AssetBundleManager;
        yield return bundles.DownloadAssetbundleInfo(server.Address + "/resources", $"{server.Address}/{language}", Check, true);
        yield return bundles.LoadResourceAssetbundle(Check);

        static void Check(bool success, string message) => Assert.True(success, message);
    }

    /// <summary>A copy of the store in which one file has other bytes.</summary>
    public static string WithFile(string path, Func<byte[], byte[]> change)
    {
        var copy = Temporary();
        foreach (var file in Directory.EnumerateFiles(Folder, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(copy, Path.GetRelativePath(Folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        File.WriteAllBytes(Path.Combine(copy, path), change(File.ReadAllBytes(Path.Combine(copy, path))));
        BundleLists.Write(copy);
        return copy;
    }

    private static string Compile()
    {
        var store = Temporary();
        var problems = Build.Run(Path.Combine(Root(), "content", "Tables"), store);
        // The assets that rows name lie elsewhere in the content.
        Assert.DoesNotContain(problems, problem => problem.IsError && !problem.Message.StartsWith("There is no asset"));
        File.WriteAllText(Path.Combine(store, "motto.txt"), "onward");
        BundleLists.Write(store);
        return store;
    }

    private static string Root()
    {
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Lanternreach.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }

    private static string Temporary()
    {
        var folder = Directory.CreateTempSubdirectory("game-tables-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(folder, recursive: true);
        return folder;
    }
}
