// The calls of all test clients come back on one thread.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework("Shared.SharedRun", "Service.Tests")]
