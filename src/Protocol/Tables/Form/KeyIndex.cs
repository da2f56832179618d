using System.Numerics;

namespace TBL;

/// <summary>
/// Finds the places of keys. It holds keys and places instead of references to rows, which spares the garbage collector a second way
/// to every row.
/// </summary>
internal sealed class KeyIndex<TKey> where TKey : notnull
{
    private readonly TKey[] _keys;
    private readonly int[] _next;
    private readonly int[] _first;
    private readonly int _shift;
    private int _count;

    public KeyIndex(int capacity)
    {
        var slotBits = BitOperations.Log2((uint)Math.Max(capacity, 1)) + 1;
        _keys = new TKey[capacity];
        _next = new int[capacity];
        _first = new int[1 << slotBits];
        _shift = 32 - slotBits;
    }

    /// <summary>Gives a key the next place; false when it has one.</summary>
    public bool TryAdd(TKey key)
    {
        if (Find(key) >= 0) return false;
        ref var first = ref _first[Slot(key)];
        _keys[_count] = key;
        _next[_count] = first;
        first = ++_count;
        return true;
    }

    /// <summary>The place of a key, or -1. Places in the chains count from 1, so that 0 ends them.</summary>
    public int Find(TKey key)
    {
        var place = _first[Slot(key)] - 1;
        while (place >= 0 && !EqualityComparer<TKey>.Default.Equals(_keys[place], key)) place = _next[place] - 1;
        return place;
    }

    /// <summary>Spreads keys that share their last digits, as those of tables do.</summary>
    private int Slot(TKey key) => (int)((uint)key.GetHashCode() * 2654435769u >> _shift);
}
