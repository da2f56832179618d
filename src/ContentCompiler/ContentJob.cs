namespace ContentCompiler;

/// <summary>One run of a step: where it reads, writes and reports.</summary>
public sealed class ContentJob
{
    private readonly ContentStep _step;
    private readonly ContentFolder _folder;
    private readonly Dictionary<string, Stamp> _read = [];
    private readonly Dictionary<string, byte[]> _written = [];
    private readonly List<Problem> _problems = [];
    private readonly List<Need> _needs = [];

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

    internal IReadOnlyList<Problem> Problems => _problems;

    internal IReadOnlyList<Need> Needs => _needs;

    /// <summary>Another source that the result depends on, or null when there is none; its change compiles this job anew.</summary>
    public SourceFile? Use(string path)
    {
        var file = _folder.Find(path);
        path = file?.Path ?? path;
        _read[path] = _folder.StampOf(path);
        return file;
    }

    /// <summary>All sources whose paths end so; the job is compiled anew when one of them changes, and when one comes or goes.</summary>
    public IEnumerable<SourceFile> UseAll(string ending)
    {
        _read["*" + ending] = _folder.StampOf("*" + ending);
        return [.. _folder.FindAll(ending).Select(file => Use(file.Path)!)];
    }

    /// <summary>Has the run fail at this line unless something is compiled to the asset's path in the end.</summary>
    /// <param name="assetPath">Without extension; what follows a colon names a part of the asset.</param>
    public void Need(SourceFile source, int line, string assetPath) => _needs.Add(new Need(source.Path, line, assetPath));

    /// <summary>
    /// Writes a compiled file. The store's paths are in small letters, since assets are found whatever the case they are asked in.
    /// </summary>
    /// <param name="path">From the store's folder, with the extension that the asset's loader names.</param>
    public void Write(string path, byte[] content)
    {
        if (!_written.TryAdd(path.ToLowerInvariant(), content)) Error(Sources[0], 0, $"{path} is written twice.");
    }

    public void Error(SourceFile source, int line, string message) => _problems.Add(new Problem(source.Path, line, true, message));

    public void Warning(SourceFile source, int line, string message) => _problems.Add(new Problem(source.Path, line, false, message));

    internal void Run()
    {
        try
        {
            _step.Run(this);
        }
        catch (ContentException error)
        {
            Error(error.File, error.Line, error.Message);
        }
        catch (Exception error)
        {
            Error(Sources[0], 0, $"{_step.GetType().Name} failed: {error}");
        }
    }
}
