using System.Collections;
using ContentCompiler;
using ContentCompiler.Bundles;
using Game.Tests.App;

namespace Game.Tests.Data;

/// <summary>The tables that the game is shipped with, compiled once, and a server that tells clients of them.</summary>
internal static class GameTables
{
    public static string Folder { get; } = Compile();

    /// <summary>Has the client open the tables of its content folder, as after a download.</summary>
    public static void Open(string folder, Action<Func<bool>> framesUntil, DeviceLanguage language = DeviceLanguage.English)
    {
        using var server = BundleServer.Of(folder);
        var bundles = Global.AssetBundleManager;
        Run(bundles.DownloadAssetbundleInfo(server.Address + "/resources", $"{server.Address}/{language.ToString().ToLowerInvariant()}", Check, true));
        Run(bundles.LoadResourceAssetbundle(Check));

        void Run(IEnumerator steps)
        {
            var routine = Global.StartRoutine(steps)!;
            framesUntil(() => routine.Done);
        }

        static void Check(bool success, string message) => Assert.True(success, message);
    }

    /// <summary>A copy of the store in which one table lacks its end and another has a wrong byte.</summary>
    public static string Damaged(string cut, string changed)
    {
        var copy = Temporary();
        foreach (var file in Directory.EnumerateFiles(Folder, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(copy, Path.GetRelativePath(Folder, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target);
        }
        Change(cut, bytes => bytes[..^9]);
        Change(changed, bytes => [.. bytes[..^1], (byte)~bytes[^1]]);
        BundleLists.Write(copy);
        return copy;

        void Change(string table, Func<byte[], byte[]> change)
        {
            var file = Path.Combine(copy, "scripttable/english", table + ".bytes");
            File.WriteAllBytes(file, change(File.ReadAllBytes(file)));
        }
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
