using System.Text.Json;

namespace ContentCompiler;

/// <summary>The folder of compiled files, with a record of what each was made from.</summary>
internal sealed class ContentStore
{
    private const string RecordFile = ".build.json";
    private readonly string _root;
    private readonly string _program;
    private readonly Dictionary<string, BuildRecord> _old = [];
    private readonly Dictionary<string, BuildRecord> _new = [];

    /// <param name="program">Changes with the program; what another one compiled is compiled anew.</param>
    public ContentStore(string root, string program)
    {
        _root = Path.GetFullPath(root);
        _program = program;
        Directory.CreateDirectory(_root);
        var record = Path.Combine(_root, RecordFile);
        if (!File.Exists(record)) return;
        try
        {
            _old = JsonSerializer.Deserialize<Dictionary<string, BuildRecord>>(File.ReadAllBytes(record)) ?? [];
        }
        catch (JsonException)
        {
            // A run that was cut short: everything is compiled anew.
        }
    }

    /// <summary>True when the job's result lies here already; it is kept then.</summary>
    public bool Holds(ContentJob job, ContentFolder folder)
    {
        if (!_old.TryGetValue(job.Key, out var record)) return false;
        if (record.Version != VersionOf(job) || record.SourceCount != job.Sources.Count) return false;
        if (!record.Read.All(stamp => folder.StampOf(stamp.Path) == stamp)) return false;
        if (!record.Written.All(path => File.Exists(Path.Combine(_root, path)))) return false;
        _new[job.Key] = record;
        return true;
    }

    /// <summary>Saves what a job wrote. One with problems runs again the next time, so that they are not forgotten.</summary>
    public void Save(ContentJob job)
    {
        foreach (var (path, content) in job.Written)
        {
            var file = Path.Combine(_root, path);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, content);
        }
        var version = job.Problems.Count == 0 ? VersionOf(job) : "";
        _new[job.Key] = new BuildRecord(version, job.Sources.Count, [.. job.Read], [.. job.Written.Keys], [.. job.Needs]);
    }

    /// <summary>Removes what no job writes any more, writes the record, and gives what does not fit together.</summary>
    public IEnumerable<Problem> Finish()
    {
        var writers = _new.Values.SelectMany(record => record.Written, (record, path) => (path, source: record.Read[0].Path))
            .ToLookup(written => written.path, written => written.source);
        foreach (var path in _old.Values.SelectMany(record => record.Written))
            if (!writers.Contains(path)) File.Delete(Path.Combine(_root, path));
        File.WriteAllBytes(Path.Combine(_root, RecordFile), JsonSerializer.SerializeToUtf8Bytes(_new));

        return FindClashes(writers).Concat(FindMissing(writers.Select(written => written.Key)));
    }

    private static IEnumerable<Problem> FindClashes(ILookup<string, string> writers) =>
        from path in writers
        where path.Count() > 1
        select new Problem(path.Last(), 0, true, $"{path.Key} is made from {path.First()} too.");

    private IEnumerable<Problem> FindMissing(IEnumerable<string> written)
    {
        var assets = new AssetIndex(written);
        return _new.Values.SelectMany(record => record.Needs).Where(need => !assets.Meets(need)).Select(need => need.Unmet());
    }

    private string VersionOf(ContentJob job) => $"{_program} {job.Version}";
}
