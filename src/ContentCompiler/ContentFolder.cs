using System.Collections.Concurrent;
using System.Globalization;

namespace ContentCompiler;

/// <summary>The sources as they were found when the run began.</summary>
public sealed class ContentFolder
{
    private readonly SourceDigests _digests;
    private readonly ConcurrentDictionary<string, Stamp> _stamps = new();
    private readonly SortedDictionary<string, SourceFile> _files = new(StringComparer.Ordinal);
    private readonly Dictionary<string, SourceFile> _byAnyCase = new(StringComparer.OrdinalIgnoreCase);

    internal ContentFolder(string root, SourceDigests digests)
    {
        _digests = digests;
        root = Path.GetFullPath(root);
        foreach (var path in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(root, path).Replace('\\', '/');
            // Editors and the system leave hidden files about; people leave notes.
            if (name.StartsWith('.') || name.Contains("/.") || name.EndsWith("README.md")) continue;
            _files.Add(name, new SourceFile(name, path));
        }
        foreach (var file in _files.Values) _byAnyCase.TryAdd(file.Path, file);
    }

    public IEnumerable<SourceFile> Files => _files.Values;

    /// <summary>Finds a source whatever the case of its path, as the game finds assets.</summary>
    public SourceFile? Find(string path) => _byAnyCase.GetValueOrDefault(path);

    internal IEnumerable<SourceFile> FindAll(string ending) =>
        _files.Values.Where(file => file.Path.EndsWith(ending, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Tells whether a source has changed; for "*.tsv", whether one has come or gone. The first answer of a run counts, so that what
    /// changes while it lasts is compiled again the next time.
    /// </summary>
    internal Stamp StampOf(string path) => _stamps.GetOrAdd(path, path => new Stamp(
        path,
        path.StartsWith('*') ? FindAll(path[1..]).Count().ToString(CultureInfo.InvariantCulture)
        : _files.TryGetValue(path, out var file) ? _digests.Of(file)
        : ""));
}
