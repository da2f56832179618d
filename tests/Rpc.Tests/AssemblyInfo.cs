// The runtime has one main thread a process.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
