/*
 * Pins down which null tests GoneAnalyzer reports and which it lets pass. Each case is a few
 * statements that Check sets into a method of a small component class, compiles through EngineCode
 * and hands to the analyzer. One theory expects exactly one diagnostic per case, the other none,
 * so a case moved between them changes the rule itself.
 */
using Generators.Scene;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Generators.Tests.Scene;

public sealed class GoneAnalyzerTests
{
    /// <summary>
    /// The static type decides: == null is refused on the interface field and after a cast to
    /// object, yet accepted on the Enemy field below.
    /// </summary>
    [Theory]
    [InlineData("if (_target is null) return;")]
    [InlineData("if (_target is not null) Use(_target);")]
    [InlineData("if (_target is { } found) Use(found);")]
    [InlineData("if (_target is Enemy) Use(_target);")]
    [InlineData("if (_target is SceneObjectPart found) Use(found);")]
    [InlineData("_target?.Hit();")]
    [InlineData("Use(_target ?? this);")]
    [InlineData("_target ??= GetComponent<Enemy>();")]
    [InlineData("if (_hittable == null) return;")]
    [InlineData("_hittable?.Hit();")]
    [InlineData("if ((object?)_target == null) return;")]
    [InlineData("var copy = _target; if (copy is null) return;")]
    [InlineData("foreach (var enemy in _all) if (enemy is null) return;")]
    [InlineData("var found = GetComponent<Enemy>(); Action later = () => found?.Hit();")]
    public void RefusesTestsThatADestroyedObjectPasses(string body) => Assert.Single(Check(body));

    /// <summary>
    /// A fresh result may be tested at once, even through a local; the same local tested inside a
    /// lambda is refused above, as the lambda can run later.
    /// </summary>
    [Theory]
    [InlineData("if (_target == null) return; _target.Hit();")]
    [InlineData("if (_target) _target.Hit();")]
    [InlineData("_target.Live()?.Hit(); _hittable.Live()?.Hit();")]
    [InlineData("if (ReferenceEquals(_target, null)) return;")]
    [InlineData("GetComponent<Enemy>()?.Hit();")]
    [InlineData("if (GetComponent<Enemy>() is { } found) found.Hit();")]
    [InlineData("var found = GetComponent<Enemy>(); if (found is null) return; found.Hit();")]
    [InlineData("for (var at = Transform; at is not null; at = at.Parent) at.SetAsLastSibling();")]
    [InlineData("foreach (var part in Owner.Components) if (part is Enemy enemy) enemy.Hit();")]
    [InlineData("if (_name is null) return; _name?.ToString(); if (_plain == null) _plain?.Dispose();")]
    [InlineData("Found?.Hit();")]
    public void LeavesAllOthersAlone(string body) => Assert.Empty(Check(body));

    private static IEnumerable<Diagnostic> Check(string body)
    {
        // With two dollar signs only double braces are a hole, so the class's own braces stay
        // literal.
        var compilation = EngineCode.Compile($$"""
            interface IHittable { void Hit(); }
            abstract class SceneObjectPart : Component;
            class Enemy : SceneObjectPart, IHittable
            {
                private Enemy? _target; private IHittable? _hittable; private string? _name; private IDisposable? _plain;
                private List<Enemy> _all = [];
                private Enemy? Found => _target.Live();
                public void Hit() { }
                private void Use(Component used) { }
                private void Test() { {{body}} }
            }
            """);
        // Without this, a case that does not compile could pass as one without findings.
        Assert.Empty(compilation.GetDiagnostics().Where(problem => problem.Severity == DiagnosticSeverity.Error));
        // Returns the analyzer's diagnostics only; compiler warnings about the snippet are not
        // counted.
        return compilation.WithAnalyzers([new GoneAnalyzer()]).GetAnalyzerDiagnosticsAsync().Result;
    }
}
