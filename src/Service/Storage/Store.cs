using Microsoft.Data.Sqlite;

namespace Service;

/// <summary>
/// Keeps what deeds have changed. One thread writes; whatever waits when it is free goes into one transaction, and only then
/// anybody is told. What cannot be kept is undone, with all that was built upon it.
/// </summary>
internal sealed class Store : IAsyncDisposable
{
    private const int CannotOpen = 14, Full = 13, SmallestFile = 512;

    private readonly string _path;
    private readonly StoreFile _file;
    private readonly Backups _backups;
    private readonly object _gate = new();
    private readonly TaskCompletionSource _ended = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private readonly List<StoredRow> _borrowed = [];
    private SynchronizationContext? _main;
    private List<Change> _waiting = [];
    private SqliteException? _fault;
    private int _untold;
    private bool _isEnding;

    private Store(string path, StoreFile file, Backups backups) => (_path, _file, _backups) = (path, file, backups);

    /// <summary>Rows that are kept together; how to take them back, and whom to tell whether they are kept. Both run on the main thread.</summary>
    public sealed record Change(IReadOnlyList<StoredRow> Rows, Action Undo, Action<bool> Tell);

    /// <summary>Runs on the main thread after everybody was told.</summary>
    public Action? Told { get; set; }

    /// <summary>Whether it is for want of room that nothing can be kept.</summary>
    public bool IsFull => _fault?.SqliteErrorCode == Full;

    /// <summary>Whose belongings were damaged, and are now as in a backup.</summary>
    public HashSet<ulong> Restored { get; private init; } = [];

    /// <summary>The store of a folder; null when another process has it. If it cannot be written, it is only read.</summary>
    public static Store? Open(string folder)
    {
        var path = Path.Combine(Path.GetFullPath(folder), "game.db");
        var backups = new Backups(Path.Combine(folder, "backups"));
        try
        {
            Directory.CreateDirectory(folder);
            try
            {
                if (backups.Exist && new FileInfo(path) is not { Exists: true, Length: > SmallestFile }) throw new InvalidDataException($"{path} is gone.");
                return StoreFile.Open(path) is { } file ? new Store(path, file, backups) : null;
            }
            catch (InvalidDataException exception)
            {
                GameService.Log.Error("The store is damaged and made anew", exception);
                var restored = backups.Rescue(path);
                return new Store(path, StoreFile.Open(path)!, backups) { Restored = restored };
            }
        }
        catch (Exception exception) when (exception is SqliteException or IOException or UnauthorizedAccessException)
        {
            GameService.Log.Error("Nothing can be kept", exception);
            var fault = exception as SqliteException ?? new SqliteException(exception.Message, CannotOpen);
            return new Store(path, StoreFile.OpenToRead(path, fault), backups) { _fault = fault };
        }
    }

    /// <summary>Everything of one kind, by its owner; for the start, before anything changes.</summary>
    public Dictionary<ulong, T> Load<T>(Part part) where T : Message, IMarked, new() =>
        Read(part).ToDictionary(row => row.Owner, row => Form.Read<T>(row.Form!));

    /// <summary>As <see cref="Load"/>, without a look at the forms.</summary>
    public List<StoredRow> Read(Part part)
    {
        var rows = _file.Read(part).Concat(_borrowed.Where(row => row.Part == part)).ToList();
        if (rows.RemoveAll(row => row.Form == null) == 0) return rows;
        // A wrong bit in a key hides a row, so all that is missing is taken from there.
        var whole = rows.Select(row => row.Owner).ToHashSet();
        var restored = _backups.Read(part).FindAll(row => !whole.Contains(row.Owner));
        GameService.Log.Error($"{part} is damaged. These are as in the last backup: {string.Join(", ", restored.Select(row => row.Owner))}");
        Restored.UnionWith(restored.Select(row => row.Owner));
        TryWrite(restored);
        return [.. rows, .. restored];
    }

    /// <summary>Adds what the store does not have yet; true when it is kept. Otherwise it is there to be read all the same.</summary>
    public bool TakeOver(IEnumerable<StoredRow> rows)
    {
        var known = Enum.GetValues<Part>().SelectMany(_file.Read).Select(row => (row.Part, row.Owner)).ToHashSet();
        var missing = rows.Where(row => !known.Contains((row.Part, row.Owner))).ToList();
        if (TryWrite(missing)) return true;
        _borrowed.AddRange(missing);
        return false;
    }

    /// <summary>To be called on the main thread, in the order in which the changes happened.</summary>
    public void Keep(Change change)
    {
        if (change.Rows.Count == 0 && _untold == 0)
        {
            Tell(change, true);
            return;
        }
        _untold++;
        lock (_gate)
        {
            _waiting.Add(change);
            Monitor.Pulse(_gate);
        }
        if (_main != null) return;
        _main = SynchronizationContext.Current ?? throw new InvalidOperationException("There is no main thread.");
        new Thread(Write) { Name = "Store", IsBackground = true }.Start();
    }

    /// <summary>Keeps what still waits.</summary>
    public async ValueTask DisposeAsync()
    {
        lock (_gate)
        {
            _isEnding = true;
            Monitor.Pulse(_gate);
        }
        if (_main != null) await _ended.Task;
        _file.Dispose();
    }

    private void Write()
    {
        while (Take() is { } changes)
        {
            var kept = CountKept(changes);
            _main!.Post(_ => Tell(changes[..kept], true), null);
            if (kept < changes.Count) WaitForUndoing(changes[kept..]);
            _backups.Make(_file, _path, DateTime.UtcNow);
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
        if (TryWrite(changes.SelectMany(change => change.Rows))) return changes.Count;
        return changes.Count == 1 ? 0 : changes.TakeWhile(change => TryWrite(change.Rows)).Count();
    }

    private bool TryWrite(IEnumerable<StoredRow> rows)
    {
        try
        {
            _file.Write(rows);
            if (_fault != null) GameService.Log.Info("Everything is kept again.");
            _fault = null;
            return true;
        }
        catch (SqliteException exception)
        {
            if (_fault == null) GameService.Log.Error("Nothing can be kept", exception);
            _fault = exception;
            return false;
        }
    }

    /// <summary>Nothing may be written upon what is being undone.</summary>
    private void WaitForUndoing(List<Change> lost)
    {
        using var undone = new ManualResetEventSlim();
        _main!.Post(_ =>
        {
            TakeBack(lost);
            undone.Set();
        }, null);
        undone.Wait();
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

    private void Tell(List<Change> changes, bool areKept)
    {
        _untold -= changes.Count;
        foreach (var change in changes) Tell(change, areKept);
        Told?.Invoke();
    }

    /// <summary>Whoever is told can take nothing back any more.</summary>
    private static void Tell(Change change, bool isKept) => Routine.Try("Telling of a change", () => change.Tell(isKept));
}
