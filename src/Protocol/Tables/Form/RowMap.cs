using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace TBL;

/// <summary>
/// Finds the rows of a sheet by their keys; never changes. It holds positions in the sheet's array instead of references,
/// which spares the garbage collector a second way to every row.
/// </summary>
public sealed class RowMap<TKey, TRow> : IReadOnlyDictionary<TKey, TRow>
    where TKey : notnull
    where TRow : class, ISheetRow<TRow, TKey>
{
    private readonly TRow[] _rows;
    private readonly TKey[] _keys;
    private readonly int[] _next;
    private readonly int[] _first;
    private readonly int _shift;

    /// <summary>Fails with the index of the first row whose key an earlier row has.</summary>
    public RowMap(TRow[] rows, string sheetName)
    {
        var slotBits = BitOperations.Log2((uint)Math.Max(rows.Length, 1)) + 1;
        _rows = rows;
        _keys = new TKey[rows.Length];
        _next = new int[rows.Length];
        _first = new int[1 << slotBits];
        _shift = 32 - slotBits;
        for (var i = 0; i < rows.Length; i++)
        {
            var key = rows[i].Key;
            if (Find(key) >= 0) throw new TableException($"Row:{i} {sheetName} already has a row {key}.");
            ref var first = ref _first[Slot(key)];
            _keys[i] = key;
            _next[i] = first;
            first = i + 1;
        }
    }

    public int Count => _rows.Length;
    public IEnumerable<TKey> Keys => _keys;
    public IEnumerable<TRow> Values => _rows;
    public TRow this[TKey key] => TryGetValue(key, out var row) ? row : throw new KeyNotFoundException($"There is no row {key}.");

    public bool ContainsKey(TKey key) => Find(key) >= 0;

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TRow row)
    {
        var index = Find(key);
        row = index >= 0 ? _rows[index] : null;
        return index >= 0;
    }

    public IEnumerator<KeyValuePair<TKey, TRow>> GetEnumerator() => _rows.Select(row => KeyValuePair.Create(row.Key, row)).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>The position of a key's row, or -1. Positions in the chains count from 1, so that 0 ends them.</summary>
    private int Find(TKey key)
    {
        var index = _first[Slot(key)] - 1;
        while (index >= 0 && !EqualityComparer<TKey>.Default.Equals(_keys[index], key)) index = _next[index] - 1;
        return index;
    }

    /// <summary>Spreads keys that share their last digits, as those of tables do.</summary>
    private int Slot(TKey key) => (int)((uint)key.GetHashCode() * 2654435769u >> _shift);
}
