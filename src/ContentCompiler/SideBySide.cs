using System.Collections.Concurrent;

namespace ContentCompiler;

internal static class SideBySide
{
    /// <summary>Makes something of each item on all cores, and gives the results in the items' order.</summary>
    public static TResult[] Make<TItem, TResult>(IEnumerable<TItem> items, Func<TItem, TResult> make)
    {
        var all = items.ToArray();
        var results = new TResult[all.Length];
        // One at a time to each thread: a model takes a thousand times as long as a text.
        Parallel.ForEach(Partitioner.Create(all.Index(), EnumerablePartitionerOptions.NoBuffering), item => results[item.Index] = make(item.Item));
        return results;
    }
}
