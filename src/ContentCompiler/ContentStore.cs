using System.Text.Json;

namespace ContentCompiler;

/// <summary>The folder of compiled files, with a record of what each was made from.</summary>
internal sealed class ContentStore
{
    private const string RecordFile = ".build.json";
    private readonly string _root;
    private readonly string _recordFile;
    private readonly ProgramVersion _program;
    private readonly Dictionary<string, BuildRecord> _old = [];
    private readonly Dictionary<string, BuildRecord> _new = [];
    private readonly List<string> _failed = [];

    /// <param name="program">What another one compiled is compiled anew.</param>
    public ContentStore(string root, ProgramVersion program)
    {
        _root = Path.GetFullPath(root);
        _recordFile = Path.Combine(_root, RecordFile);
        _program = program;
        if (!File.Exists(_recordFile)) return;
        try
        {
            _old = JsonSerializer.Deserialize(File.ReadAllBytes(_recordFile), BuildRecords.Default.Records) ?? [];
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

    /// <summary>What the job kept of its last run.</summary>
    public KeptWork KeptBy(ContentJob job) => new(_root, job, _program.Library);

    /// <summary>Saves what jobs wrote. One with problems runs again the next time, so that they are not forgotten.</summary>
    public void Save(IReadOnlyCollection<ContentJob> jobs)
    {
        // Should this run be cut short from here on, the files may not be those that the record speaks of.
        foreach (var job in jobs)
            if (_old.TryGetValue(job.Key, out var record)) _old[job.Key] = record with { Version = "" };
        if (jobs.Count > 0) WriteRecord(_old);
        Parallel.ForEach(jobs.SelectMany(job => job.Written).DistinctBy(file => file.Key), file => Write(Path.Combine(_root, file.Key), file.Value));
        foreach (var job in jobs)
        {
            var version = job.Problems.Count == 0 ? VersionOf(job) : "";
            if (job.Problems.Any(problem => problem.IsError)) _failed.AddRange(job.Sources.Select(source => source.AssetPath));
            _new[job.Key] = new BuildRecord(version, job.Sources.Count, [.. job.Read], [.. job.Written.Keys], [.. job.Needs]);
        }
    }

    /// <summary>Removes what no job writes any more, writes the record, and gives what does not fit together.</summary>
    public IEnumerable<Problem> Finish()
    {
        var writers = _new.Values.SelectMany(record => record.Written, (record, path) => (path, source: record.Read[0].Path))
            .ToLookup(written => written.path, written => written.source);
        foreach (var path in _old.Values.SelectMany(record => record.Written))
            if (!writers.Contains(path)) File.Delete(Path.Combine(_root, path));
        WriteRecord(_new);

        return FindClashes(writers).Concat(FindMissing(writers.Select(written => written.Key)));
    }

    private static IEnumerable<Problem> FindClashes(ILookup<string, string> writers) =>
        from path in writers
        where path.Count() > 1
        select new Problem(path.Last(), 0, true, $"{path.Key} is made from {path.First()} too.");

    private IEnumerable<Problem> FindMissing(IEnumerable<string> written)
    {
        var assets = new AssetIndex(written);
        // Whoever names an asset whose source is there, but has a mistake of its own, is not to blame.
        return _new.Values.SelectMany(record => record.Needs).Where(need => !assets.Meets(need) && !_failed.Exists(need.IsMadeFrom)).Select(need => need.Unmet());
    }

    private void WriteRecord(Dictionary<string, BuildRecord> records)
    {
        File.WriteAllBytes(_recordFile + ".new", JsonSerializer.SerializeToUtf8Bytes(records, BuildRecords.Default.Records));
        File.Move(_recordFile + ".new", _recordFile, overwrite: true);
    }

    /// <summary>A file that stays the same keeps its time, which tells that its bundle is the same too.</summary>
    private static void Write(string path, byte[] content)
    {
        if (File.Exists(path) && new FileInfo(path).Length == content.Length && File.ReadAllBytes(path).AsSpan().SequenceEqual(content)) return;
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, content);
    }

    private string VersionOf(ContentJob job) => $"{_program.All} {job.Version}";
}
