using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;

namespace Generators.Common;

/// <summary>A mistake in a declaration, kept without the compiler's own objects until it is reported on its line.</summary>
internal sealed record Problem(DiagnosticDescriptor Rule, string Path, TextSpan Span, LinePositionSpan Lines, string Subject)
{
    public static Problem At(DiagnosticDescriptor rule, ISymbol symbol) => At(rule, symbol.Locations[0], symbol.Name);

    public static Problem At(DiagnosticDescriptor rule, Location place, string subject) =>
        new(rule, place.SourceTree?.FilePath ?? "", place.SourceSpan, place.GetLineSpan().Span, subject);

    public Diagnostic ToDiagnostic() => Diagnostic.Create(Rule, Location.Create(Path, Span, Lines), Subject);
}
