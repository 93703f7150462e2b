using Xunit;

// The game keeps its state in static fields, so two tests must never run at the same time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
