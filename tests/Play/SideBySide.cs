using Shared;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Play;

/// <summary>
/// Runs each walk for itself, also those of one class, and so many at once as leave every program enough of the machine. The long ones begin
/// first, or all others would wait for the last of them.
/// </summary>
public sealed class SideBySide(IMessageSink diagnostics) : OwnRun(diagnostics)
{
    /// <summary>Two players and their service.</summary>
    private const long MemoryOfAWalk = 2L << 30;

    private static readonly int s_atOnce =
        (int)Math.Clamp(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / MemoryOfAWalk, 1, Math.Max(1, Environment.ProcessorCount * 5 / 4));

    protected override XunitTestAssemblyRunner MakeRunner(
        ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options) =>
        new Runner(assembly, cases, diagnostics, sink, options);

    private sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, cases, diagnostics, sink, options)
    {
        protected override async Task<RunSummary> RunTestCollectionsAsync(IMessageBus bus, CancellationTokenSource cancellation)
        {
            using var places = new SemaphoreSlim(s_atOnce);
            var running = new List<Task<RunSummary>>();
            foreach (var walk in TestCases.OrderByDescending(IsLong))
            {
                await places.WaitAsync();
                running.Add(Task.Factory.StartNew(() => Run(Separate(walk)), TaskCreationOptions.LongRunning).Unwrap());
            }
            var summary = new RunSummary();
            foreach (var ended in await Task.WhenAll(running)) summary.Aggregate(ended);
            return summary;

            async Task<RunSummary> Run(IXunitTestCase walk)
            {
                try
                {
                    return await RunTestCollectionAsync(bus, walk.TestMethod.TestClass.TestCollection, [walk], cancellation);
                }
                finally
                {
                    places.Release();
                }
            }
        }

        /// <summary>The same walk in a collection of its own: who reports the results takes two of one collection for one.</summary>
        private XunitTestCase Separate(IXunitTestCase walk)
        {
            var collection = new TestCollection(TestAssembly, null, walk.DisplayName);
            var method = new TestMethod(new TestClass(collection, walk.TestMethod.TestClass.Class), walk.TestMethod.Method);
            return new XunitTestCase(DiagnosticMessageSink, TestMethodDisplay.ClassAndMethod, TestMethodDisplayOptions.None, method, walk.TestMethodArguments);
        }

        private static bool IsLong(IXunitTestCase walk) => walk.TestMethod.Method.GetCustomAttributes(typeof(LongAttribute)).Any();
    }
}
