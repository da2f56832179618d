namespace Generators.Common;

/// <summary>
/// What one declaration gives: its file, and its mistakes. Both compare by value, so that an edit elsewhere generates nothing
/// anew.
/// </summary>
internal sealed record Declaration(string Name, string Text, EquatableArray<Problem> Problems)
{
    public string FileName => Name.Replace('<', '_').Replace('>', '_') + ".g.cs";
}
