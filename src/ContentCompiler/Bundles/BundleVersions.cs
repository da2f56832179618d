using System.Security.Cryptography;
using System.Text;
using Engine;

namespace ContentCompiler.Bundles;

/// <summary>Hash and size of each bundle. Only bundles whose files have changed since the last run are packed to find them out.</summary>
internal sealed class BundleVersions
{
    private const string RecordFile = ".bundles.tsv";

    private readonly string _store;
    private readonly Dictionary<string, (UInt128 Hash, int Size)> _known = [];
    private readonly StringBuilder _record = new();

    public BundleVersions(string storeFolder)
    {
        _store = storeFolder;
        if (!File.Exists(RecordPath)) return;
        foreach (var line in File.ReadLines(RecordPath))
            if (line.Split('\t') is [var hashText, var sizeText, var state] && UInt128.TryParse(hashText, out var hash) && int.TryParse(sizeText, out var size))
                _known[state] = (hash, size);
    }

    private string RecordPath => Path.Combine(_store, RecordFile);

    /// <summary>May be asked from many threads.</summary>
    public (UInt128 Hash, int Size) Of(string[] files)
    {
        var state = StateOf(files);
        if (!_known.TryGetValue(state, out var version))
        {
            var packed = BundleFile.Pack(files.Select(name => (name, File.ReadAllBytes(Path.Combine(_store, name)))));
            version = (BundleFile.HashOf(packed), packed.Length);
        }
        lock (_record) _record.Append($"{version.Hash}\t{version.Size}\t{state}\n");
        return version;
    }

    public void Save() => File.WriteAllText(RecordPath, _record.ToString());

    /// <summary>Changes with the files, and with the program that packs them.</summary>
    private string StateOf(string[] files)
    {
        var stamps = files.Select(name => (name, File: new FileInfo(Path.Combine(_store, name))))
            .Select(file => $"{file.name} {file.File.Length} {file.File.LastWriteTimeUtc.Ticks}")
            .Append(typeof(BundleFile).Module.ModuleVersionId.ToString());
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', stamps))));
    }
}
