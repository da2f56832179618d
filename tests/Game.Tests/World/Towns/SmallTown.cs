/*
 * Builds a content folder once per process and hands its path to the tests through Folder. Make
 * writes two scenes and their levels beside a copy of the real tables, compiles them, and lays the
 * result over a copy of the shipped content. The ids and places in the constants repeat what the
 * XML texts say, so a change to one needs the same change in the other.
 */
using System.Numerics;
using ContentCompiler;
using ContentCompiler.Bundles;

namespace Game.Tests.World.Towns;

/// <summary>The shipped content, with a small town in the place of Lantern Quay: two people, a lamp, a gate and a trigger.</summary>
internal static class SmallTown
{
    /// <summary>
    /// Zones and people are numbered apart, so 1001 and 1002 each occur twice without meaning the
    /// same thing.
    /// </summary>
    public const int Zone = 1001, Beyond = 1002, Maud = 1001, Osk = 1002, Gate = 5001;

    public static readonly Vector3 Arrival = new(0, 0, -10);

    /// <summary>In the next town there is no ground before this, where its arrivals would be.</summary>
    public const int GroundBeyond = 5;

    private const string Scene = """
        <scene>
          <o name="Level"><Level _HUD="UITownHUD" isInBattle="false"/></o>
          <o name="Air"><SceneSettings walkableFrom="-30 -1 -30" walkableTo="30 5 30"/></o>
          <o name="Ground" layer="19"><BoxCollider size="60 1 60" center="0 -0.5 0"/></o>
          <o name="Camera"><Camera isMain="true"/><QXCameraMan/></o>
        </scene>
        """;

    private const string Level = """
        <level>
          <arrival gate="0" at="0 0 -10"/><arrival gate="1" at="10 0 0" turn="270"/>
          <point name="Square" at="0 0 0"/>
          <person row="1001" at="0 0 6" turn="180"/>
          <person row="1002" at="-8 0 6" turn="180"/>
          <portal row="5001" at="15 0 0" turn="90" to="1002" gate="1"/>
          <trigger at="0 1 15" size="4 2 4"><HudText textID="40030001" duration="3"/></trigger>
        </level>
        """;

    /// <summary>
    /// Tests share the one folder, so none may change what is in it.
    /// </summary>
    private static readonly Lazy<string> s_folder = new(Make);

    public static string Folder => s_folder.Value;

    private static string Make()
    {
        var root = Directory.CreateTempSubdirectory("game-town-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(root, recursive: true);
        var (sources, small, store) = (Path.Combine(root, "sources"), Path.Combine(root, "small"), Path.Combine(root, "store"));
        Copy(Path.Combine(ContentFolder(), "Tables"), Path.Combine(sources, "Tables"));
        Write(Path.Combine(sources, "Scenes/Harbour.xml"), Scene);
        // Turns "-30 -1 -30" into "5 -1 -30". The search is for literal text: if the scene were
        // written otherwise, nothing would be replaced and the next town would have ground
        // everywhere.
        Write(Path.Combine(sources, "Scenes/UpperTown.xml"), Scene.Replace("walkableFrom=\"-30", $"walkableFrom=\"{GroundBeyond}"));
        Write(Path.Combine(sources, "Levels/Level_Harbour.level.xml"), Level);
        // Arrivals without a place, for the case of a player who would stand on no ground.
        Write(Path.Combine(sources, "Levels/Level_UpperTown.level.xml"), """<level><arrival gate="0"/><arrival gate="1"/></level>""");
        // Missing assets are let pass, as the sources hold only tables, scenes and levels; the
        // rest comes from the shipped content below. Other errors stop the build.
        var problems = Build.Run(sources, small).Where(problem => problem.IsError && !problem.Message.StartsWith("There is no asset")).ToList();
        if (problems.Count > 0) throw new InvalidDataException(string.Join('\n', problems));

        Copy(Path.Combine(AppContext.BaseDirectory, "../../../content"), store);
        // Must come after the shipped content, since the later copy overwrites files of the same
        // name. The lists are written last so that they describe the merged folder.
        Copy(small, store);
        BundleLists.Write(store);
        return store;
    }

    private static string ContentFolder()
    {
        // Climbs from the test's output folder to the one with the solution file. Outside such a
        // tree the climb ends in an exception at the root, not in an endless loop.
        var folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Lanternreach.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return Path.Combine(folder, "content");
    }

    private static void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Copy(file, target, overwrite: true);
        }
    }
}
