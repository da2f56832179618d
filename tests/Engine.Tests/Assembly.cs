// One host lives at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
