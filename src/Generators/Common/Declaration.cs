using Microsoft.CodeAnalysis;

namespace Generators.Common;

/// <summary>
/// What one declaration gives: its file, and its mistakes. Both compare by value, so that an edit elsewhere generates nothing
/// anew.
/// </summary>
internal sealed record Declaration(string Name, string Text, EquatableArray<Problem> Problems)
{
    public void AddTo(SourceProductionContext context)
    {
        foreach (var problem in Problems) context.ReportDiagnostic(problem.ToDiagnostic());
        if (Text != "") context.AddSource(Name + ".g.cs", Text);
    }
}
