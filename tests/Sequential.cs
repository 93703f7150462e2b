using System.Linq;
using Xunit;
using Xunit.Abstractions;

// The game keeps its state in static fields, so two tests must never run at the same time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestCollectionOrderer("Tests.OrderByName", "Tests")]

namespace Tests;

/// <summary>Runs the test classes in the same order every time: what one leaves behind fails the next one always or never.
/// </summary>
public sealed class OrderByName : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections) =>
        testCollections.OrderBy(collection => collection.DisplayName, StringComparer.Ordinal);
}
