namespace Service;

/// <summary>Files that are either written whole or left as they were.</summary>
internal static class SafeFile
{
    public static async Task Write(string path, byte[] bytes)
    {
        var temporary = path + ".new";
        await using (var file = new FileStream(temporary, FileMode.Create, FileAccess.Write, FileShare.None))
        {
            await file.WriteAsync(bytes);
            file.Flush(flushToDisk: true);
        }
        File.Move(temporary, path, overwrite: true);
    }
}
