/*
 * Keys each bundle by a digest of its files' names, lengths and write times, and remembers head
 * and size under that key. The constructor loads the last run's record, Of answers from it or
 * reads the files, and Save must come last, as it writes the lines that Of gathered.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Engine;

namespace ContentCompiler.Bundles;

/// <summary>Head and size of each bundle. Only those whose files have changed since the last run are read to find them out.</summary>
internal sealed class BundleVersions
{
    /// <summary>
    /// The leading dot keeps it out of the assets that BundleLists lists.
    /// </summary>
    private const string RecordFile = ".bundles.tsv";

    private readonly string _store;
    /// <summary>
    /// Filled in the constructor alone, so threads may read it without a lock.
    /// </summary>
    private readonly Dictionary<string, (byte[] Head, long Size)> _known = [];
    private readonly StringBuilder _record = new();

    public BundleVersions(string storeFolder)
    {
        _store = storeFolder;
        if (!File.Exists(RecordPath)) return;
        foreach (var line in File.ReadLines(RecordPath))
            if (line.Split('\t') is [var state, var size, var head]) _known[state] = (Convert.FromBase64String(head), long.Parse(size, CultureInfo.InvariantCulture));
    }

    private string RecordPath => Path.Combine(_store, RecordFile);

    /// <summary>May be asked from many threads.</summary>
    public (byte[] Head, long Size) Of(string[] files)
    {
        var state = StateOf(files);
        if (!_known.TryGetValue(state, out var version))
        {
            var contents = files.Select(name => (name, File.ReadAllBytes(Path.Combine(_store, name)))).ToArray();
            var head = BundleFile.HeadOf(contents);
            // A head of 40 bytes and files of 100 and 60 give 200.
            version = (head, head.Length + contents.Sum(static file => file.Item2.LongLength));
        }
        // Known versions are noted too, since Save replaces the record: a bundle not asked for is
        // forgotten.
        lock (_record) _record.Append(CultureInfo.InvariantCulture, $"{state}\t{version.Size}\t{Convert.ToBase64String(version.Head)}\n");
        return version;
    }

    public void Save() => File.WriteAllText(RecordPath, _record.ToString());

    /// <summary>Changes with the files, and with the program that packs them.</summary>
    private string StateOf(string[] files)
    {
        // The order of the names counts as well.
        var stamps = files.Select(name => (name, File: new FileInfo(Path.Combine(_store, name))))
            .Select(file => $"{file.name} {file.File.Length} {file.File.LastWriteTimeUtc.Ticks}")
            .Append(typeof(BundleFile).Module.ModuleVersionId.ToString());
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', stamps))));
    }
}
