using TBL;

namespace Service;

/// <summary>Reads the tables by which client and service decide alike.</summary>
internal static class GameTables
{
    /// <summary>
    /// Reads every table file that the content has; without content the tables stay as they are. False when one cannot be read.
    /// </summary>
    public static bool Load(string content, string language)
    {
        TableHost.Warn = static fault => GameService.Log.Warning(fault);
        var files = FindFiles(content, language);
        if (files.Count == 0) GameService.Log.Warning($"There are no tables in {content}.");
        var isWhole = true;
        foreach (var table in TableFiles.All)
            if (files.TryGetValue(table.GetFileName(), out var path)) isWhole &= Read(table, path);
        return isWhole;
    }

    /// <summary>The compiled tables and levels by their names, whatever the case.</summary>
    public static Dictionary<string, string> FindFiles(string content, string language)
    {
        var folder = Path.Combine(content, "scripttable", language.ToLowerInvariant());
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder) : [];
        return files.ToDictionary(path => Path.GetFileNameWithoutExtension(path), StringComparer.OrdinalIgnoreCase);
    }

    private static bool Read(TableLoader table, string path)
    {
        try
        {
            using var stream = File.OpenRead(path);
            table.ReadStream(stream);
            return true;
        }
        catch (Exception exception) when (exception is TableException or IOException)
        {
            GameService.Log.Error($"The table {path} cannot be read", exception);
            return false;
        }
    }
}
