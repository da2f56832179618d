[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestFramework("Shared.SharedRun", "Game.Tests")]
