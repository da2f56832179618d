using OutGame;

namespace Game;

/// <summary>Counts things of one kind together.</summary>
internal static class RewardMerge
{
    /// <summary>Adds later entries to the first of their kind, in the records themselves.</summary>
    public static void Merge(RewardInfo reward)
    {
        reward.consumeItems = Merge(reward.consumeItems, static item => item.item_id, static (first, later) => first.count += later.count);
        reward.costList = Merge(reward.costList, static cost => cost.type, static (first, later) => first.value += later.value);
    }

    private static List<T> Merge<T, TKey>(List<T> list, Func<T, TKey> keyOf, Action<T, T> add) where TKey : notnull
    {
        if (list is null or { Count: < 2 }) return list!;
        var merged = new OrderedDictionary<TKey, T>();
        foreach (var entry in list)
            if (!merged.TryAdd(keyOf(entry), entry)) add(merged[keyOf(entry)], entry);
        return [.. merged.Values];
    }
}
