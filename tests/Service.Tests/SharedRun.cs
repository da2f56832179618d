using Xunit.Abstractions;
using Xunit.Sdk;

namespace Shared;

/// <summary>
/// Lets several processes share these tests, since a process has room for one game, or one thread that calls: whoever comes first to a class takes it.
/// They agree in the folder that <c>TESTS_SHARED_IN</c> names; without it a process runs all that it was asked for.
/// </summary>
public sealed class SharedRun(IMessageSink diagnostics) : OwnRun(diagnostics)
{
    protected override XunitTestAssemblyRunner MakeRunner(
        ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options) =>
        new Runner(assembly, cases, diagnostics, sink, options);

    private sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, cases, diagnostics, sink, options)
    {
        private readonly string? _folder = Environment.GetEnvironmentVariable("TESTS_SHARED_IN");

        protected override Task<RunSummary> RunTestCollectionAsync(
            IMessageBus bus, ITestCollection collection, IEnumerable<IXunitTestCase> cases, CancellationTokenSource cancellation) =>
            _folder is null || Take(Path.Combine(_folder, collection.DisplayName))
                ? base.RunTestCollectionAsync(bus, collection, cases, cancellation)
                : Task.FromResult(new RunSummary());

        private static bool Take(string mark)
        {
            try
            {
                new FileStream(mark, FileMode.CreateNew).Dispose();
                return true;
            }
            catch (IOException) when (File.Exists(mark))
            {
                return false;
            }
        }
    }
}
