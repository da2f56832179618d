namespace ContentCompiler;

/// <summary>A mistake in the content; only errors make the whole run fail.</summary>
/// <param name="File">From the content folder.</param>
public sealed record Problem(string File, int Line, bool IsError, string Message)
{
    public override string ToString() => $"{File}{(Line > 0 ? $"({Line})" : "")}: {(IsError ? "error" : "warning")}: {Message}";
}
