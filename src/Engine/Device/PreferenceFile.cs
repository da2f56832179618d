/*
 * Loads the preferences once, when constructed, and writes them back as JSON when Write is called
 * while Changed is set. Nothing here sets Changed to true, so whoever alters Values must do so, or
 * Write skips the file. An empty folder leaves no path, and the values then live only in memory.
 */
using System.Text.Json;

namespace Engine;

/// <summary>The preferences on disk. The file is replaced whole, so that a crash leaves the old or the new one.</summary>
internal sealed class PreferenceFile
{
    private readonly string? _path;

    /// <param name="folder">Empty to keep nothing.</param>
    public PreferenceFile(string folder)
    {
        if (folder.Length == 0) return;
        _path = Path.Combine(folder, "preferences.json");
        Values = Read(_path);
    }

    public PreferenceValues Values { get; } = new();

    public bool Changed { get; set; }

    public bool FlushRequested { get; set; }

    public void Write()
    {
        FlushRequested = false;
        if (!Changed || _path is null) return;
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(_path)!);
            File.WriteAllBytes(_path + ".new", JsonSerializer.SerializeToUtf8Bytes(Values, PreferenceForm.Default.PreferenceValues));
            File.Move(_path + ".new", _path, overwrite: true);
            // Reached only when the move succeeded; after a failure Changed stays true and the
            // next Write tries again.
            Changed = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences could not be saved: {error.Message}");
        }
    }

    private static PreferenceValues Read(string path)
    {
        if (!File.Exists(path)) return new PreferenceValues();
        try
        {
            // A file that holds just the JSON word null gives no object; the throw sends it the
            // same way as damaged text.
            return JsonSerializer.Deserialize(File.ReadAllBytes(path), PreferenceForm.Default.PreferenceValues) ?? throw new JsonException("It is empty.");
        }
        catch (JsonException)
        {
            PutAside(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Unlike damaged text, a file that cannot be read is not moved aside.
            Log.Warning($"The preferences cannot be read: {error.Message}");
        }
        return new PreferenceValues();
    }

    private static void PutAside(string path)
    {
        // The time in the name keeps an earlier damaged file from being overwritten, unless both
        // fall in the same second.
        var aside = Path.ChangeExtension(path, $".damaged-{DateTime.Now:yyyyMMdd-HHmmss}.json");
        try
        {
            File.Move(path, aside, overwrite: true);
            Log.Warning($"The preferences are damaged and start anew; the old file is kept as {aside}.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The preferences are damaged and start anew: {error.Message}");
        }
    }
}
