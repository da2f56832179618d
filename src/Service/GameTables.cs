using TBL;

namespace Service;

/// <summary>Reads the tables by which client and service decide alike.</summary>
internal static class GameTables
{
    /// <summary>Reads every table file that the content has; without content the tables stay as they are.</summary>
    public static void Load(string content, string language)
    {
        TableHost.Warn = static fault => GameService.Log.Warning(fault);
        var files = FindFiles(content, language);
        if (files.Count == 0) GameService.Log.Warning($"There are no tables in {content}.");
        foreach (var table in TableFiles.All)
        {
            if (!files.TryGetValue(table.GetFileName(), out var path)) continue;
            using var stream = File.OpenRead(path);
            table.ReadStream(stream);
        }
    }

    /// <summary>The compiled tables and levels by their names, whatever the case.</summary>
    public static Dictionary<string, string> FindFiles(string content, string language)
    {
        var folder = Path.Combine(content, "scripttable", language.ToLowerInvariant());
        var files = Directory.Exists(folder) ? Directory.GetFiles(folder) : [];
        return files.ToDictionary(path => Path.GetFileNameWithoutExtension(path), StringComparer.OrdinalIgnoreCase);
    }
}
