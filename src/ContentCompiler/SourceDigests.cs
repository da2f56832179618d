/*
 * Remembers a digest of each source it was asked about, across runs. The constructor loads the
 * record from the store folder, Of answers from it or hashes the file anew, and Save writes
 * everything back, so it belongs after the last call of Of. The dictionary is concurrent, so Of
 * may run on several threads.
 */
using System.Collections.Concurrent;
using System.Globalization;
using System.Security.Cryptography;

namespace ContentCompiler;

/// <summary>Tells what a source holds; it is only read when it was touched since the last run.</summary>
internal sealed class SourceDigests
{
    private const string RecordFile = ".sources.tsv";

    private readonly string _record;
    private readonly ConcurrentDictionary<string, (string State, string Digest)> _known = new();

    public SourceDigests(string storeFolder)
    {
        _record = Path.Combine(storeFolder, RecordFile);
        if (!File.Exists(_record)) return;
        // Lines without exactly three fields are passed over, which only costs hashing that source
        // again.
        foreach (var line in File.ReadLines(_record))
            if (line.Split('\t') is [var path, var state, var digest]) _known[path] = (state, digest);
    }

    public string Of(SourceFile source)
    {
        var file = new FileInfo(source.FullPath);
        if (!file.Exists) return "";
        // Length and write time together stand for the contents. The culture is fixed because this
        // text is compared with that of an earlier run.
        var state = string.Create(CultureInfo.InvariantCulture, $"{file.Length} {file.LastWriteTimeUtc.Ticks}");
        // The first 16 bytes of the hash are kept, which makes 32 hex digits.
        if (!_known.TryGetValue(source.Path, out var known) || known.State != state)
            _known[source.Path] = known = (state, Convert.ToHexString(SHA256.HashData(source.ReadBytes()).AsSpan(0, 16)));
        return known.Digest;
    }

    public void Save() => File.WriteAllLines(_record, _known.Select(source => $"{source.Key}\t{source.Value.State}\t{source.Value.Digest}"));
}
