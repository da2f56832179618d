using Engine;
using Game;

namespace ContentCompiler.LooseEnds;

/// <summary>Finds what is built and leads nowhere, or names what is not there. Nothing is searched twice while code and content stay as they are.</summary>
internal static class LooseEnd
{
    /// <summary>Tells in which state nothing was loose.</summary>
    private const string RecordFile = ".loose";

    public static IReadOnlyCollection<Problem> Find(string contentFolder, string storeFolder)
    {
        FileInfo[] files = [.. new DirectoryInfo(storeFolder).EnumerateFiles("*", SearchOption.AllDirectories)
            .Where(file => file.Extension is TemplateNode.ObjectExtension or TemplateNode.SceneExtension or ".bytes")];
        var state = $"{typeof(UIWidget).Module.ModuleVersionId} {files.Length} {files.Max(file => file.LastWriteTimeUtc.Ticks)}";
        var record = Path.Combine(storeFolder, RecordFile);
        if (File.Exists(record) && File.ReadAllText(record) == state) return [];

        var sources = new GameSources(contentFolder);
        var templates = files.Where(file => file.Extension != ".bytes").Select(file => (Path.ChangeExtension(Path.GetRelativePath(storeFolder, file.FullName), null), file));
        Problem[] problems = [.. new LooseParts(sources, templates).Find(), .. new LooseNumbers(sources, contentFolder).Find()];
        if (problems.Length == 0) File.WriteAllText(record, state);
        return problems;
    }
}
