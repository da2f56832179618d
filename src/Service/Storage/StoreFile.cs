using Microsoft.Data.Sqlite;

namespace Service;

/// <summary>A file of the store. One that is open for writing is this process's alone.</summary>
internal sealed class StoreFile : IDisposable
{
    private const int Busy = 5;

    /// <summary>What keeps a whole file from being written: rights, the disk, the system. Anything else means that it is damaged.</summary>
    private static readonly int[] s_troubles = [3, 7, 8, 10, 13, 14, 23];

    private const string Table =
        "CREATE TABLE IF NOT EXISTS record (part INTEGER NOT NULL, owner INTEGER NOT NULL, body BLOB NOT NULL, PRIMARY KEY (part, owner)) WITHOUT ROWID;";

    // The lock comes before the journal, or two processes would share that. A log that grows would fill a small disk.
    private const string Preparation = $"""
        PRAGMA locking_mode = EXCLUSIVE;
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = FULL;
        PRAGMA wal_autocheckpoint = 16;
        {Table}
        """;

    private readonly SqliteConnection _connection;
    private readonly SqliteCommand _put, _remove;
    private readonly SqliteException? _fault;

    private StoreFile(SqliteConnection connection, SqliteException? fault = null)
    {
        (_connection, _fault) = (connection, fault);
        _put = Command("INSERT OR REPLACE INTO record VALUES ($part, $owner, $body)");
        _put.Parameters.Add("$body", SqliteType.Blob);
        _remove = Command("DELETE FROM record WHERE part = $part AND owner = $owner");
    }

    /// <summary>Null when another process has the file.</summary>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    /// <exception cref="SqliteException">The file cannot be written.</exception>
    public static StoreFile? Open(string path)
    {
        var connection = Connect(path, SqliteOpenMode.ReadWriteCreate);
        try
        {
            connection.Open();
            Run(connection, Preparation);
            if (Run(connection, "PRAGMA quick_check(1)") is not "ok") throw new InvalidDataException($"{path} is damaged.");
            return new StoreFile(connection);
        }
        catch (Exception exception)
        {
            connection.Dispose();
            if (exception is not SqliteException { SqliteErrorCode: var code }) throw;
            if (code == Busy) return null;
            if (s_troubles.Contains(code)) throw;
            throw new InvalidDataException($"{path} is damaged.", exception);
        }
    }

    /// <summary>A file that is only read, or nothing at all when even that fails. Whoever writes gets the fault.</summary>
    public static StoreFile OpenToRead(string path, SqliteException fault)
    {
        try
        {
            // Nobody writes it, so that no lock and no other file beside it are needed.
            var connection = Connect($"{new Uri(path).AbsoluteUri}?immutable=1", SqliteOpenMode.ReadOnly);
            connection.Open();
            Run(connection, "SELECT count(*) FROM record");
            return new StoreFile(connection, fault);
        }
        catch (SqliteException)
        {
            var connection = Connect(":memory:", SqliteOpenMode.Memory);
            connection.Open();
            Run(connection, Table);
            return new StoreFile(connection, fault);
        }
    }

    /// <summary>All rows of one kind; those that are damaged come without a form.</summary>
    public IEnumerable<StoredRow> Read(Part part)
    {
        using var query = _connection.CreateCommand();
        query.CommandText = "SELECT owner, body FROM record WHERE part = $part";
        query.Parameters.AddWithValue("$part", (int)part);
        using var rows = query.ExecuteReader();
        while (rows.Read())
        {
            var owner = unchecked((ulong)(rows.GetValue(0) as long? ?? 0));
            yield return new StoredRow(part, owner, Seal.Open(part, owner, rows.GetValue(1) as byte[] ?? []));
        }
    }

    /// <summary>Keeps all of these rows, or none.</summary>
    /// <exception cref="SqliteException">None is kept.</exception>
    public void Write(IEnumerable<StoredRow> rows)
    {
        if (_fault != null) throw new SqliteException(_fault.Message, _fault.SqliteErrorCode);
        using var transaction = _connection.BeginTransaction();
        foreach (var row in rows)
        {
            var command = row.Form == null ? _remove : _put;
            command.Transaction = transaction;
            (command.Parameters[0].Value, command.Parameters[1].Value) = ((int)row.Part, unchecked((long)row.Owner));
            if (row.Form != null) command.Parameters[2].Value = Seal.Close(row);
            command.ExecuteNonQuery();
        }
        transaction.Commit();
    }

    /// <summary>Writes a copy as it is now, without gaps.</summary>
    public void CopyTo(string path)
    {
        using var command = _connection.CreateCommand();
        command.CommandText = "VACUUM INTO $path";
        command.Parameters.AddWithValue("$path", path);
        command.ExecuteNonQuery();
    }

    public void Dispose() => _connection.Dispose();

    private static SqliteConnection Connect(string path, SqliteOpenMode mode) =>
        new(new SqliteConnectionStringBuilder { DataSource = path, Mode = mode, Pooling = false, DefaultTimeout = 1 }.ToString());

    private static object? Run(SqliteConnection connection, string text)
    {
        using var command = connection.CreateCommand();
        command.CommandText = text;
        return command.ExecuteScalar();
    }

    private SqliteCommand Command(string text)
    {
        var command = _connection.CreateCommand();
        command.CommandText = text;
        command.Parameters.Add("$part", SqliteType.Integer);
        command.Parameters.Add("$owner", SqliteType.Integer);
        return command;
    }
}
