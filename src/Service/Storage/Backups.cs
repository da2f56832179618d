using System.Globalization;
using Microsoft.Data.Sqlite;

namespace Service;

/// <summary>Copies of the store: one for each day of play, the newest five.</summary>
internal sealed class Backups(string folder)
{
    private const int Kept = 5;

    /// <summary>A copy must not take the room that the game needs.</summary>
    private const int RoomForCopies = 10;

    private static readonly SqliteException s_onlyRead = new("A backup is only read.", 8);

    private IEnumerable<string> NewestFirst => Directory.Exists(folder) ? Directory.GetFiles(folder, "*.db").OrderDescending(StringComparer.Ordinal) : [];

    /// <summary>Copies the store unless that was done on this day.</summary>
    public void Make(StoreFile store, string original, DateTime today)
    {
        var path = Path.Combine(folder, today.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture) + ".db");
        if (File.Exists(path)) return;
        try
        {
            if (new DriveInfo(Path.GetFullPath(original)).AvailableFreeSpace < RoomForCopies * new FileInfo(original).Length) return;
            Directory.CreateDirectory(folder);
            store.CopyTo(path + ".new");
            File.Move(path + ".new", path);
            foreach (var old in NewestFirst.Skip(Kept).ToArray()) File.Delete(old);
        }
        catch (Exception exception) when (exception is SqliteException or IOException or UnauthorizedAccessException)
        {
            GameService.Log.Warning($"There is no backup of today: {exception.Message}");
            File.Delete(path + ".new");
        }
    }

    /// <summary>The newest copy of a row that is damaged.</summary>
    public byte[]? Find(Part part, ulong owner)
    {
        // An old number would be given out twice.
        if (part == Part.Numbers) return null;
        foreach (var path in NewestFirst)
        {
            using var backup = StoreFile.OpenToRead(path, s_onlyRead);
            if (backup.Read(part).FirstOrDefault(row => row.Owner == owner).Form is { } form) return form;
        }
        return null;
    }

    /// <summary>Puts a damaged file aside and makes a new one of what can still be read there, and for the rest of the newest copy.</summary>
    public StoreFile Rescue(string path)
    {
        var damaged = path + ".damaged";
        foreach (var end in new[] { "", "-wal" })
        {
            File.Delete(damaged + end);
            if (File.Exists(path + end)) File.Move(path + end, damaged + end);
        }
        var store = StoreFile.Open(path)!;
        foreach (var source in NewestFirst.Take(1).Append(damaged))
        {
            using var file = StoreFile.OpenToRead(source, s_onlyRead);
            foreach (var part in Enum.GetValues<Part>())
            {
                if (part != Part.Numbers || source == damaged) store.Write(WhileReadable(file.Read(part)).Where(row => row.Form != null));
            }
        }
        return store;
    }

    private static IEnumerable<StoredRow> WhileReadable(IEnumerable<StoredRow> rows)
    {
        using var row = rows.GetEnumerator();
        while (true)
        {
            try
            {
                if (!row.MoveNext()) yield break;
            }
            catch (SqliteException)
            {
                yield break;
            }
            yield return row.Current;
        }
    }
}
