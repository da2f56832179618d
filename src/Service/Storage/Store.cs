using Microsoft.Data.Sqlite;

namespace Service;

/// <summary>
/// Keeps what deeds have changed. One thread writes; whatever waits when it is free goes into one transaction, and only then
/// anybody is told. What cannot be kept is undone, with all that was built upon it.
/// </summary>
internal sealed class Store : IAsyncDisposable
{
    private readonly StoreFile _file;
    private readonly object _gate = new();
    private readonly TaskCompletionSource _ended = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private SynchronizationContext? _main;
    private List<Change> _waiting = [];
    private bool _isEnding, _isFailing;

    private Store(StoreFile file)
    {
        _file = file;
        new Thread(Write) { Name = "Store", IsBackground = true }.Start();
    }

    /// <summary>Rows that are kept together; how to take them back, and whom to tell whether they are kept. Both run on the main thread.</summary>
    public sealed record Change(IReadOnlyList<StoredRow> Rows, Action Undo, Action<bool> Tell);

    /// <summary>Runs on the main thread after everybody was told.</summary>
    public Action? Told { get; set; }

    /// <summary>The store of a folder; null when another process has it.</summary>
    public static Store? Open(string folder)
    {
        Directory.CreateDirectory(folder);
        return StoreFile.Open(Path.Combine(folder, "game.db")) is { } file ? new Store(file) : null;
    }

    /// <summary>Everything of one kind; for the start, before anything changes.</summary>
    public IEnumerable<StoredRow> Read(Part part) => _file.Read(part);

    /// <summary>To be called on the main thread, in the order in which the changes happened.</summary>
    public void Keep(Change change)
    {
        _main ??= SynchronizationContext.Current ?? throw new InvalidOperationException("There is no main thread.");
        lock (_gate)
        {
            _waiting.Add(change);
            Monitor.Pulse(_gate);
        }
    }

    /// <summary>Keeps what still waits.</summary>
    public async ValueTask DisposeAsync()
    {
        lock (_gate)
        {
            _isEnding = true;
            Monitor.Pulse(_gate);
        }
        await _ended.Task;
        _file.Dispose();
    }

    private void Write()
    {
        while (Take() is { } changes)
        {
            var kept = CountKept(changes);
            if (kept > 0) _main!.Post(_ => Tell(changes[..kept], true), null);
            if (kept == changes.Count) continue;
            // Nothing may be written upon what is being undone.
            using var undone = new ManualResetEventSlim();
            _main!.Post(_ =>
            {
                TakeBack(changes[kept..]);
                undone.Set();
            }, null);
            undone.Wait();
        }
        _ended.SetResult();
    }

    private List<Change>? Take()
    {
        lock (_gate)
        {
            while (_waiting.Count == 0)
            {
                if (_isEnding) return null;
                Monitor.Wait(_gate);
            }
            var taken = _waiting;
            _waiting = [];
            return taken;
        }
    }

    /// <summary>Writes all in one go. If that fails, as on a disk that is nearly full, writes one after the other while it works.</summary>
    private int CountKept(List<Change> changes)
    {
        if (TryWrite(changes)) return changes.Count;
        var kept = 0;
        while (changes.Count > 1 && kept < changes.Count && TryWrite([changes[kept]])) kept++;
        return kept;
    }

    private bool TryWrite(List<Change> changes)
    {
        try
        {
            _file.Write(changes.SelectMany(change => change.Rows));
            if (_isFailing) GameService.Log.Info("Everything is kept again.");
            _isFailing = false;
            return true;
        }
        catch (SqliteException exception)
        {
            if (!_isFailing) GameService.Log.Error("Nothing can be kept", exception);
            _isFailing = true;
            return false;
        }
    }

    private void Tell(List<Change> changes, bool areKept)
    {
        foreach (var change in changes) change.Tell(areKept);
        Told?.Invoke();
    }

    /// <summary>Undoes what is not kept, and all that was built upon it, newest first.</summary>
    private void TakeBack(List<Change> lost)
    {
        lock (_gate)
        {
            lost.AddRange(_waiting);
            _waiting.Clear();
        }
        foreach (var change in Enumerable.Reverse(lost)) change.Undo();
        Tell(lost, false);
    }
}
