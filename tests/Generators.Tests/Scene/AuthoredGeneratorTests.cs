/*
 * Runs the generator for authored components over small classes and checks its refusals, the code
 * it writes and its caching. The first two tests go through Run, which returns the generator's
 * complaints or else the compile errors, so an empty result means both that nothing was refused
 * and that the output compiles. The caching test drives the generator itself, since it needs two
 * runs of one driver.
 */
using Generators.Scene;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Generators.Tests.Scene;

public sealed class AuthoredGeneratorTests
{
    /// <summary>
    /// SCENE001 goes with a class that cannot be extended because it, or the class around it, is
    /// not partial. SCENE002 goes with a marked field that cannot be filled in: a delegate or a
    /// readonly one.
    /// </summary>
    [Theory]
    [InlineData("class Door : Component { public float Speed; }", "SCENE001")]
    [InlineData("class Outer { public partial class Door : Component { public float Speed; } }", "SCENE001")]
    [InlineData("[Authored] class Step { }", "SCENE001")]
    [InlineData("partial class Door : Component { [Authored] private Action? _done; }", "SCENE002")]
    [InlineData("partial class Door : Component { [Authored] private readonly int _speed; }", "SCENE002")]
    public void RefusesWhatTemplatesCouldNotSet(string code, string rule) => Assert.Equal(rule, Assert.Single(Run(code)).Id);

    /// <summary>
    /// Some cases need no partial class, as they have no public member to set or are private inside
    /// another class. The rest try what is hard to write out: generics, nested structs and
    /// nullables, inheritance, clashing or escaped names, overloads and default values such as an
    /// enum, a negative number or a quoted string.
    /// </summary>
    [Theory]
    [InlineData("class Door : Component { private float _speed; public int Opened { get; private set; } }")]
    [InlineData("class Outer { class Door : Component { public float Speed; } }")]
    [InlineData("partial class Door<T> : Component where T : class { public int Value; [Authored] private T? _asset; } class Iron : Door<string>;")]
    [InlineData("[Authored] partial struct Pair { public int A; } partial class Door : Component { public Pair Pair; public Pair[] Pairs = []; public Pair? Maybe; }")]
    [InlineData("[Authored] partial class Step { } [Authored] sealed partial class Jump : Step { public int Height; }")]
    [InlineData("partial class Door : Component { public int value, name, _name, original, copying, argument; public void Open(string? name = \"a\\\"b\", int @in = 1) { } }")]
    [InlineData("partial class Door : Component { public void Open(DayOfWeek day = DayOfWeek.Friday) { } public void Open() { } public void Set(float by = -0.5f) { } public Task Close(Door? other = null) => Task.CompletedTask; }")]
    [InlineData("partial class Door : Component { public float this[int i] { get => 0; set { } } public required int Needed { get; init; } public static int Count; public event Action? Opened; }")]
    [InlineData("partial class Door : Component { void Start() => CallLater(nameof(Open), 1); void Open() { } } partial class Door { public int Other; }")]
    public void WritesCodeThatCompiles(string code) => Assert.Empty(Run(code));

    [Fact]
    public void UnchangedClassesAreNotWrittenAnew()
    {
        var before = EngineCode.Compile("partial class Door : Component { public int Speed; }");
        // Steps are recorded only when tracking is on; without it there would be no outputs for
        // the last assertion to look at.
        var options = new GeneratorDriverOptions(IncrementalGeneratorOutputKind.None, trackIncrementalGeneratorSteps: true);
        // Drivers are immutable: the one that RunGenerators returns holds the cache, so the second
        // run must start from it.
        var driver = CSharpGeneratorDriver.Create([new AuthoredGenerator().AsSourceGenerator()], driverOptions: options).RunGenerators(before);
        // The tree with Door is carried over as it is, and only an unrelated class is new.
        var after = before.AddSyntaxTrees(CSharpSyntaxTree.ParseText("class Unrelated { void Changed() { } }"));

        var outputs = driver.RunGenerators(after).GetRunResult().Results[0].TrackedOutputSteps.SelectMany(step => step.Value).SelectMany(step => step.Outputs);
        // Cached means that the step did not run again; a step that ran and came to the same
        // result would be Unchanged and fail here.
        Assert.All(outputs, output => Assert.Equal(IncrementalStepRunReason.Cached, output.Reason));
    }

    private static Diagnostic[] Run(string code)
    {
        CSharpGeneratorDriver.Create(new AuthoredGenerator()).RunGeneratorsAndUpdateCompilation(EngineCode.Compile(code), out var output, out var problems);
        // Complaints of any severity count, but from the compiler only errors do.
        return problems.IsEmpty ? [.. output.GetDiagnostics().Where(problem => problem.Severity == DiagnosticSeverity.Error)] : [.. problems];
    }
}
