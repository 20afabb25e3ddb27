using Xunit.Abstractions;

[assembly: TestCollectionOrderer("Corvane.Tests.TestShare", "Corvane.Game.Tests")]

namespace Corvane.Tests;

/// <summary>Deals the test classes out to processes that run side by side: number 2 of 8 takes every eighth class, beginning with the second.</summary>
public sealed class TestShare : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> all)
    {
        if (Environment.GetEnvironmentVariable("TEST_SHARE")?.Split('/') is not [var number, var count]) return all;
        return all.OrderBy(one => one.DisplayName, StringComparer.Ordinal).Where((_, i) => i % int.Parse(count) == int.Parse(number) - 1);
    }
}
