using System.Collections.Concurrent;

namespace ContentCompiler;

/// <summary>One run of a step: where it reads, writes and reports, from any number of threads.</summary>
public sealed class ContentJob
{
    private readonly ContentStep _step;
    private readonly ContentFolder _folder;
    private readonly Lock _lock = new();
    private readonly Dictionary<string, Stamp> _read = [];
    private readonly ConcurrentDictionary<string, byte[]> _written = [];
    private readonly ConcurrentQueue<Problem> _problems = new();
    private readonly ConcurrentQueue<Need> _needs = new();

    internal ContentJob(ContentStep step, ContentFolder folder, SourceFile[] sources)
    {
        _step = step;
        _folder = folder;
        Sources = sources;
        foreach (var source in sources) _read[source.Path] = folder.StampOf(source.Path);
    }

    public IReadOnlyList<SourceFile> Sources { get; }

    /// <summary>What tells this job from all others, in this run and the next.</summary>
    internal string Key => _step is FileStep ? $"{_step.GetType().Name} {Sources[0].Path}" : _step.GetType().Name;

    internal string Version => _step.Version;

    internal IReadOnlyCollection<Stamp> Read => _read.Values;

    internal IReadOnlyDictionary<string, byte[]> Written => _written;

    internal IReadOnlyCollection<Problem> Problems => _problems;

    internal IReadOnlyCollection<Need> Needs => _needs;

    /// <summary>Another source that the result depends on, or null when there is none; its change compiles this job anew.</summary>
    public SourceFile? Use(string path)
    {
        var file = _folder.Find(path);
        path = file?.Path ?? path;
        Note(path);
        return file;
    }

    /// <summary>All sources whose paths end so; the job is compiled anew when one of them changes, and when one comes or goes.</summary>
    public IEnumerable<SourceFile> UseAll(string ending)
    {
        Note("*" + ending);
        return [.. _folder.FindAll(ending).Select(file => Use(file.Path)!)];
    }

    /// <summary>Has the run fail at this line unless something is compiled to the asset's path in the end.</summary>
    /// <param name="assetPath">Without extension; what follows a colon names a part of the asset.</param>
    public void Need(SourceFile source, int line, string assetPath) => _needs.Enqueue(new Need(source.Path, line, assetPath));

    /// <summary>The same for an asset of a certain kind, named as the game names those.</summary>
    internal void Need(SourceFile source, int line, string name, AssetKind kind) => _needs.Enqueue(new Need(source.Path, line, name, kind.Name));

    /// <summary>
    /// Writes a compiled file. The store's paths are in small letters, since assets are found whatever the case they are asked in.
    /// </summary>
    /// <param name="path">From the store's folder, with the extension that the asset's loader names.</param>
    public void Write(string path, byte[] content)
    {
        if (!_written.TryAdd(path.ToLowerInvariant(), content)) Error(Sources[0], 0, $"{path} is written twice.");
    }

    public void Error(SourceFile source, int line, string message) => _problems.Enqueue(new Problem(source.Path, line, true, message));

    public void Warning(SourceFile source, int line, string message) => _problems.Enqueue(new Problem(source.Path, line, false, message));

    internal ContentJob Run()
    {
        try
        {
            _step.Run(this);
        }
        catch (ContentException error)
        {
            Error(error.File, error.Line, error.Message);
        }
        catch (AggregateException errors) when (errors.InnerExceptions.All(error => error is ContentException))
        {
            foreach (var error in errors.InnerExceptions.Cast<ContentException>().DistinctBy(error => (error.File, error.Line))) Error(error.File, error.Line, error.Message);
        }
        catch (Exception error)
        {
            Error(Sources[0], 0, $"{_step.GetType().Name} failed: {error}");
        }
        return this;
    }

    /// <summary>The first stamp counts: a source that changes while the job runs is compiled again the next time.</summary>
    private void Note(string path)
    {
        lock (_lock)
            if (!_read.ContainsKey(path)) _read.Add(path, _folder.StampOf(path));
    }
}
