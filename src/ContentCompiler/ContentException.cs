namespace ContentCompiler;

/// <summary>Ends a job with an error at a line of a source; line 0 stands for the whole file.</summary>
public sealed class ContentException(SourceFile source, int line, string message) : Exception(message)
{
    public SourceFile File { get; } = source;

    public int Line { get; } = line;
}
