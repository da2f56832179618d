/*
 * Feeds short pieces of source to two analyzers and checks which they report: one looks for static
 * state that can change, the other for tasks whose outcome is dropped. The refusing tests demand
 * exactly one finding with the right id, the others none. All go through Check, which compiles the
 * piece, makes sure it has no errors and then runs the analyzer.
 */
using System.Collections.Immutable;
using Generators.Habits;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Generators.Tests.Habits;

public sealed class HabitTests
{
    /// <summary>
    /// The state may change in the member itself, through a setter or a collection, or one level
    /// deeper: a readonly field is refused too if its class, or that class's base, has something to
    /// change.
    /// </summary>
    [Theory]
    [InlineData("static int s_count;")]
    [InlineData("public static string Name { get; private set; } = \"\";")]
    [InlineData("static readonly List<int> s_members = [];")]
    [InlineData("public static Dictionary<int, string> Names { get; } = [];")]
    [InlineData("static readonly State s_state = new(); class State { public int Count; }")]
    [InlineData("static readonly State s_state = new(); class State { public List<int> Members { get; } = []; }")]
    [InlineData("static readonly State s_state = new(); class State : Base; class Base { public int Count { get; set; } }")]
    public void RefusesStateThatOutlivesItsCharacter(string member) =>
        Assert.Equal("LIFE001", Assert.Single(Check(new OutlivingStateAnalyzer(), $"static class Guilds {{ {member} }}")).Id);

    /// <summary>
    /// Arrays, delegates, events and computed properties pass as static members, as does a record
    /// with init-only properties, even one that refers to itself. Instance fields pass because they
    /// belong to an object.
    /// </summary>
    [Theory]
    [InlineData("const int Most = 3; static readonly int[] s_levels = [1, 2]; static readonly TimeSpan s_pause = TimeSpan.Zero;")]
    [InlineData("static readonly Func<int, int> s_next = level => level + 1; static int Next => 3; static event Action? Changed;")]
    [InlineData("static readonly Row s_row = new(3); record Row(int Level) { public Row? Next { get; init; } }")]
    [InlineData("class State { int _count; List<int> _members = []; }")]
    public void LeavesWhatCannotChange(string members) => Assert.Empty(Check(new OutlivingStateAnalyzer(), $"static class Guilds {{ {members} }}"));

    /// <summary>
    /// Discarding a task counts as dropping it, for a ValueTask as well, and an async void method
    /// is refused although it awaits.
    /// </summary>
    [Theory]
    [InlineData("void Start() { _ = Load(); }")]
    [InlineData("void Start() => _ = Load();")]
    [InlineData("void Start() { Load(); }")]
    [InlineData("void Start() { Count(); }")]
    [InlineData("async void Start() => await Load();")]
    public void RefusesTasksThatNobodyHears(string member) => Assert.Equal("TASK001", Assert.Single(Check(new UnheardTaskAnalyzer(), Tasks(member))).Id);

    [Theory]
    [InlineData("void Start() { Load().LeaveRunning(); _ = Name(); }")]
    [InlineData("async Task Start() { await Load(); _ = await Count(); }")]
    [InlineData("Task Start() => Load();")]
    public void LeavesTasksThatSomebodyHears(string member) => Assert.Empty(Check(new UnheardTaskAnalyzer(), Tasks(member)));

    /// <summary>
    /// With two dollar signs single braces are plain text, and only the doubled ones around member
    /// are filled in.
    /// </summary>
    private static string Tasks(string member) => $$"""
        namespace Game;
        static class Unawaited { public static void LeaveRunning(this Task task) { } }
        class Loader { Task Load() => Task.CompletedTask; ValueTask<int> Count() => new(1); string Name() => ""; {{member}} }
        """;

    private static ImmutableArray<Diagnostic> Check(DiagnosticAnalyzer analyzer, string code)
    {
        var compilation = Compiling.Compile(code);
        // A case with a compile error fails here, so that a slip in its source cannot pass for a
        // piece without findings.
        Assert.Empty(compilation.GetDiagnostics().Where(problem => problem.Severity == DiagnosticSeverity.Error));
        return compilation.WithAnalyzers([analyzer]).GetAnalyzerDiagnosticsAsync().Result;
    }
}
