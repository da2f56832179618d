/*
 * Hands the running of tests to a runner that a subclass supplies: the framework gives out an
 * Executor that keeps a reference to it, and when cases are to run the Executor asks MakeRunner
 * for the runner.
 */
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Shared;

/// <summary>Lets tests be run by a runner of their own.</summary>
public abstract class OwnRun(IMessageSink diagnostics) : XunitTestFramework(diagnostics)
{
    protected abstract XunitTestAssemblyRunner MakeRunner(
        ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options);

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) => new Executor(this, assembly, SourceInformationProvider, DiagnosticMessageSink);

    private sealed class Executor(OwnRun run, AssemblyName assembly, ISourceInformationProvider sources, IMessageSink diagnostics)
        : XunitTestFrameworkExecutor(assembly, sources, diagnostics)
    {
        /// <summary>
        /// The base method returns void, so its caller has nothing to await; the runner is disposed
        /// once RunAsync has ended.
        /// </summary>
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> cases, IMessageSink sink, ITestFrameworkExecutionOptions options)
        {
            using var runner = run.MakeRunner(TestAssembly, cases, DiagnosticMessageSink, sink, options);
            await runner.RunAsync();
        }
    }
}
