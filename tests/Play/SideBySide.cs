using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Play;

/// <summary>
/// Runs each walk for itself, also those of one class, and so many at once as leave every program enough of the machine. The long ones begin
/// first, or all others would wait for the last of them.
/// </summary>
public sealed class SideBySide(IMessageSink diagnostics) : XunitTestFramework(diagnostics)
{
    private static readonly int s_atOnce = Math.Max(1, Environment.ProcessorCount * 5 / 4);

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) => new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    private sealed class Executor(AssemblyName assembly, ISourceInformationProvider sources, IMessageSink diagnostics)
        : XunitTestFrameworkExecutor(assembly, sources, diagnostics)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> cases, IMessageSink sink, ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, cases, DiagnosticMessageSink, sink, options);
            await runner.RunAsync();
        }
    }

    private sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, cases, diagnostics, sink, options)
    {
        protected override async Task<RunSummary> RunTestCollectionsAsync(IMessageBus bus, CancellationTokenSource cancellation)
        {
            using var places = new SemaphoreSlim(s_atOnce);
            var running = new List<Task<RunSummary>>();
            var walks = TestCases.GroupBy(static walk => (Class: walk.TestMethod.TestClass.Class.Name, walk.TestMethod.Method.Name)).OrderByDescending(IsLong).ToArray();
            using var announcer = new Announcer(bus, walks.Select(static walk => walk.Key.Class));
            foreach (var walk in walks)
            {
                await places.WaitAsync();
                running.Add(Task.Factory.StartNew(() => Run(walk), TaskCreationOptions.LongRunning).Unwrap());
            }
            var summary = new RunSummary();
            foreach (var ended in await Task.WhenAll(running)) summary.Aggregate(ended);
            return summary;

            async Task<RunSummary> Run(IEnumerable<IXunitTestCase> walk)
            {
                try
                {
                    return await RunTestCollectionAsync(announcer, new TestCollection(TestAssembly, null, walk.First().DisplayName), walk, cancellation);
                }
                finally
                {
                    places.Release();
                }
            }
        }

        private static bool IsLong(IEnumerable<IXunitTestCase> walk) => walk.First().TestMethod.Method.GetCustomAttributes(typeof(LongAttribute)).Any();
    }

    /// <summary>Tells of each class once, though its walks run apart: of its begin with the first of them, of its end with the last.</summary>
    private sealed class Announcer(IMessageBus bus, IEnumerable<string> classOfEachWalk) : IMessageBus
    {
        private readonly HashSet<string> _begun = [];
        private readonly Dictionary<string, int> _left = classOfEachWalk.CountBy(static name => name).ToDictionary();

        public bool QueueMessage(IMessageSinkMessage message)
        {
            lock (_left)
                return message switch
                {
                    ITestClassStarting { TestClass.Class.Name: var name } when !_begun.Add(name) => true,
                    ITestClassFinished { TestClass.Class.Name: var name } when --_left[name] > 0 => true,
                    _ => bus.QueueMessage(message),
                };
        }

        public void Dispose() { }
    }
}
