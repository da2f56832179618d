namespace Game.Tests.Wandering;

/// <summary>A file that lists each kind of finding once. Several processes may write to it.</summary>
internal sealed class Report(string file)
{
    private const string Mark = "== ";

    public string File => file;

    /// <summary>False when it is listed already.</summary>
    public bool Add(Finding finding) => Write(text => text.Contains(Mark + finding.Kind + "\n") ? null : $"{Mark}{finding.Kind}\n{finding}\n\n");

    /// <summary>The same in fewer presses.</summary>
    public void Replace(Finding longer, Finding shorter) => Write(text => null, longer.Line, shorter.Line);

    private bool Write(Func<string, string?> add, string from = "", string to = "")
    {
        using var stream = Open();
        var text = new StreamReader(stream).ReadToEnd();
        var added = add(text);
        if (from.Length > 0) text = text.Replace(from, to);
        stream.SetLength(0);
        using var writer = new StreamWriter(stream);
        writer.Write(text + added);
        return added != null;
    }

    private FileStream Open()
    {
        while (true)
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException) when (System.IO.File.Exists(file))
            {
                // Another process writes.
                Thread.Sleep(50);
            }
        }
    }
}
