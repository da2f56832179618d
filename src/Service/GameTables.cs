using TBL;

namespace Service;

/// <summary>Reads the tables by which client and service decide alike.</summary>
internal static class GameTables
{
    /// <summary>Reads every table file that the content has; without content the tables stay as they are.</summary>
    public static void Load(string content, string language)
    {
        TableHost.Warn = static fault => GameService.Log.Warning(fault);
        var folder = Path.Combine(content, "ScriptTable", language);
        if (!Directory.Exists(folder))
        {
            GameService.Log.Warning($"There are no tables in {folder}.");
            return;
        }
        foreach (var table in TableFiles.All)
        {
            var path = Path.Combine(folder, table.GetFileName() + ".bytes");
            if (!File.Exists(path)) continue;
            using var stream = File.OpenRead(path);
            table.ReadStream(stream);
        }
    }
}
