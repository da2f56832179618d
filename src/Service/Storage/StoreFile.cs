using Microsoft.Data.Sqlite;

namespace Service;

/// <summary>The file of the store. It is this process's alone as long as it is open.</summary>
internal sealed class StoreFile : IDisposable
{
    private const int Busy = 5;

    // The lock comes before the journal, or the two processes would share one. A log that grows would fill a small disk.
    private const string Preparation = """
        PRAGMA locking_mode = EXCLUSIVE;
        PRAGMA journal_mode = WAL;
        PRAGMA synchronous = FULL;
        PRAGMA wal_autocheckpoint = 16;
        CREATE TABLE IF NOT EXISTS record (part INTEGER NOT NULL, owner INTEGER NOT NULL, body BLOB NOT NULL, PRIMARY KEY (part, owner)) WITHOUT ROWID;
        """;

    private readonly SqliteConnection _connection;
    private readonly SqliteCommand _put, _remove;

    private StoreFile(SqliteConnection connection)
    {
        _connection = connection;
        _put = Command("INSERT OR REPLACE INTO record VALUES ($part, $owner, $body)");
        _put.Parameters.Add("$body", SqliteType.Blob);
        _remove = Command("DELETE FROM record WHERE part = $part AND owner = $owner");
    }

    /// <summary>Null when another process has the file.</summary>
    /// <exception cref="SqliteException">The file cannot be opened, or it is damaged.</exception>
    public static StoreFile? Open(string path)
    {
        var connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            connection.Open();
            using var preparation = connection.CreateCommand();
            preparation.CommandText = Preparation;
            preparation.ExecuteNonQuery();
            return new StoreFile(connection);
        }
        catch (SqliteException exception)
        {
            connection.Dispose();
            if (exception.SqliteErrorCode == Busy) return null;
            throw;
        }
    }

    public IEnumerable<StoredRow> Read(Part part)
    {
        using var query = _connection.CreateCommand();
        query.CommandText = "SELECT owner, body FROM record WHERE part = $part";
        query.Parameters.AddWithValue("$part", (int)part);
        using var rows = query.ExecuteReader();
        while (rows.Read())
        {
            var owner = (ulong)rows.GetInt64(0);
            yield return new StoredRow(part, owner, Seal.Open(part, owner, rows.GetFieldValue<byte[]>(1)));
        }
    }

    /// <summary>Keeps all of these rows, or none.</summary>
    public void Write(IEnumerable<StoredRow> rows)
    {
        using var transaction = _connection.BeginTransaction();
        foreach (var row in rows)
        {
            var command = row.Form == null ? _remove : _put;
            command.Transaction = transaction;
            (command.Parameters[0].Value, command.Parameters[1].Value) = ((int)row.Part, (long)row.Owner);
            if (row.Form != null) command.Parameters[2].Value = Seal.Close(row);
            command.ExecuteNonQuery();
        }
        transaction.Commit();
    }

    public void Dispose() => _connection.Dispose();

    private SqliteCommand Command(string text)
    {
        var command = _connection.CreateCommand();
        command.CommandText = text;
        command.Parameters.Add("$part", SqliteType.Integer);
        command.Parameters.Add("$owner", SqliteType.Integer);
        return command;
    }
}
