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

    public bool Exist => NewestFirst.Any();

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
        catch (Exception exception)
        {
            GameService.Log.Warning($"There is no backup of today: {exception.Message}");
            File.Delete(path + ".new");
        }
    }

    /// <summary>The rows of one kind in the newest copy. Old numbers are none: they would be given out twice.</summary>
    public List<StoredRow> Read(Part part) => part == Part.Numbers ? [] : [.. NewestFirst.Take(1).SelectMany(path => Read(path, [part]))];

    /// <summary>
    /// Makes a new file of what can still be read in a damaged one, and for the rest of the newest copy. The damaged one is put
    /// aside. Returns whose belongings came from the copy.
    /// </summary>
    public HashSet<ulong> Rescue(string path)
    {
        var (rescued, rows) = (path + ".rescued", new Dictionary<(Part, ulong), StoredRow>());
        File.Delete(rescued);
        foreach (var row in Enum.GetValues<Part>().SelectMany(Read)) rows[(row.Part, row.Owner)] = row;
        var restored = rows.Keys.ToHashSet();
        foreach (var row in Read(path, Enum.GetValues<Part>()))
        {
            rows[(row.Part, row.Owner)] = row;
            restored.Remove((row.Part, row.Owner));
        }
        using (var store = StoreFile.Open(rescued)!) store.Write(rows.Values);
        if (File.Exists(path)) File.Move(path, path + ".damaged", overwrite: true);
        File.Delete(path + "-wal");
        File.Move(rescued, path);
        return [.. restored.Select(row => row.Item2)];
    }

    private static List<StoredRow> Read(string path, Part[] parts)
    {
        using var file = StoreFile.OpenToRead(path, s_onlyRead);
        return [.. parts.SelectMany(part => WhileReadable(file.Read(part))).Where(row => row.Form != null)];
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
