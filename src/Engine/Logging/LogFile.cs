using System.Globalization;

namespace Engine;

/// <summary>The log on disk. One earlier file is kept, and a program that complains without end does not fill the disk.</summary>
internal sealed class LogFile : IDisposable
{
    private const long Longest = 8 << 20;
    private readonly string _path;
    private StreamWriter _writer;
    private bool _isFailing;

    private LogFile(string path)
    {
        _path = path;
        _writer = Begin();
    }

    /// <summary>Null when the folder cannot be written; the program runs without a log file then.</summary>
    public static LogFile? Open(string folder)
    {
        Exception? last = null;
        // A second program with the same folder takes the next name.
        for (var number = 1; number < 10; number++)
        {
            try
            {
                Directory.CreateDirectory(folder);
                return new LogFile(Path.Combine(folder, number == 1 ? "log.txt" : $"log-{number}.txt"));
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                last = error;
            }
        }
        Log.WriteToConsole($"There is no log file: {last!.Message}");
        return null;
    }

    /// <summary>Never fails: a line that finds no room is lost, and later ones are tried again.</summary>
    public void Write(string line)
    {
        try
        {
            if (!_writer.BaseStream.CanWrite || _writer.BaseStream.Length > Longest)
            {
                _writer.Dispose();
                _writer = Begin();
            }
            _writer.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:yyyy-MM-dd HH:mm:ss.fff} {line}"));
            _isFailing = false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (!_isFailing) Log.WriteToConsole($"The log cannot be written: {error.Message}");
            _isFailing = true;
        }
    }

    public void Dispose() => _writer.Dispose();

    private StreamWriter Begin()
    {
        // Fails, as it should, while another program writes the file.
        using (new FileStream(_path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None)) { }
        if (new FileInfo(_path).Length > 0) File.Move(_path, Path.ChangeExtension(_path, ".old.txt"), overwrite: true);
        // Without a buffer nothing is left over that closing the file would have to write.
        return new StreamWriter(new FileStream(_path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0)) { AutoFlush = true };
    }
}
