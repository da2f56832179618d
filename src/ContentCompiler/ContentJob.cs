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
    private KeptWork? _kept;

    internal ContentJob(ContentStep step, ContentFolder folder, SourceFile[] sources)
    {
        _step = step;
        _folder = folder;
        Sources = sources;
        foreach (var source in sources) Note(folder.StampOf(source.Path));
    }

    public IReadOnlyList<SourceFile> Sources { get; private init; }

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
        Note(_folder.StampOf(file?.Path ?? path));
        return file;
    }

    /// <summary>All sources whose paths end so; the job is compiled anew when one of them changes, and when one comes or goes.</summary>
    public IEnumerable<SourceFile> UseAll(string ending)
    {
        Note(_folder.StampOf("*" + ending));
        return [.. _folder.FindAll(ending).Select(file => Use(file.Path)!)];
    }

    /// <summary>
    /// Gives the result of a piece of work that takes long. It is kept from one run to the next and made anew when the description, a
    /// source that it used or this program has changed. A change of the game's own classes leaves it as it is.
    /// </summary>
    /// <param name="description">All that the result depends on besides the sources that it uses.</param>
    /// <param name="make">Is given a job of its own, which notes what is used for this piece, and to which it writes nothing.</param>
    internal byte[] Keep(string description, Func<ContentJob, byte[]> make)
    {
        if (_kept?.Find(description, _folder) is not { } piece)
        {
            var work = new ContentJob(_step, _folder, []) { Sources = Sources };
            var result = make(work);
            piece = new KeptWork.Piece([.. work.Read], result);
            if (work.Problems.Count == 0) _kept?.Add(description, piece);
            foreach (var problem in work.Problems) _problems.Enqueue(problem);
        }
        foreach (var stamp in piece.Used) Note(stamp);
        return piece.Result;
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

    internal ContentJob Run(KeptWork kept)
    {
        _kept = kept;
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
        if (!kept.IsEmpty) Write(kept.Path, kept.ToBytes());
        return this;
    }

    private void Note(Stamp stamp)
    {
        lock (_lock) _read[stamp.Path] = stamp;
    }
}
