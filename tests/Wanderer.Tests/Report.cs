namespace Game.Tests.Wandering;

/// <summary>A file that lists each kind of finding once. Several processes may write to it.</summary>
internal sealed class Report(string file)
{
    private const string Mark = "== ";

    /// <summary>False when it is listed already.</summary>
    public bool Add(Finding finding)
    {
        var heading = $"{Mark}{finding.Kind}\n";
        return Change(text => text.Contains(heading) ? text : $"{text}{heading}{finding}\n\n");
    }

    /// <summary>The same in fewer presses.</summary>
    public void Replace(Finding longer, Finding shorter) => Change(text => text.Replace(longer.Line, shorter.Line));

    private bool Change(Func<string, string> change)
    {
        using var stream = Open();
        var before = new StreamReader(stream).ReadToEnd();
        var after = change(before);
        stream.SetLength(0);
        using var writer = new StreamWriter(stream);
        writer.Write(after);
        return after != before;
    }

    private FileStream Open()
    {
        while (true)
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (File.Exists(file))
            {
                // Another process writes.
                Thread.Sleep(50);
            }
        }
    }
}
