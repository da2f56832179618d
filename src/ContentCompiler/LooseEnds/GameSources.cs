using System.Text.RegularExpressions;

namespace ContentCompiler.LooseEnds;

/// <summary>The game's source files, and the lines on which it declares something. They are read only when there is something to tell.</summary>
internal sealed class GameSources(string contentFolder)
{
    private readonly Lazy<(string Path, string[] Lines)[]> _files = new(() => Read(Path.GetFullPath(Path.Combine(contentFolder, "../src/Game"))));

    public IEnumerable<(string Path, string[] Lines)> Files => _files.Value;

    /// <param name="member">A field of the class, or none for the class itself.</param>
    public Problem Problem(Type type, string? member, string message)
    {
        var head = new Regex($@"\b(class|struct) {type.Name.Split('`')[0]}\b");
        var field = new Regex($@"^\s.*\s{member}\s*[;=,]");
        foreach (var (path, lines) in _files.Value)
        {
            if (Array.FindIndex(lines, head.IsMatch) is not (>= 0 and var line)) continue;
            if (member != null) line = Array.FindIndex(lines, line, field.IsMatch);
            if (line >= 0) return new Problem(path, line + 1, true, message);
        }
        return new Problem("", 0, true, message);
    }

    /// <summary>The file of an asset, whose path has lost its capitals.</summary>
    public string? FindTemplate(string asset) => Directory.EnumerateFiles(contentFolder, "*.xml", SearchOption.AllDirectories)
        .Select(path => Path.GetRelativePath(contentFolder, path)).FirstOrDefault(path => path.Equals(asset + ".xml", StringComparison.OrdinalIgnoreCase));

    private static (string, string[])[] Read(string folder) =>
        Directory.Exists(folder) ? [.. Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories).Order(StringComparer.Ordinal).Select(path => (path, File.ReadAllLines(path)))] : [];
}
