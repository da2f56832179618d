using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace TBL;

/// <summary>
/// Finds the rows of a sheet by their keys; never changes. Many sheets are only walked through, so the index is made by the first
/// search, unless it is needed to tell that no key comes twice.
/// </summary>
public sealed class RowMap<TKey, TRow> : IReadOnlyDictionary<TKey, TRow>
    where TKey : notnull
    where TRow : class, ISheetRow<TRow, TKey>
{
    private readonly TRow[] _rows;
    private readonly string _sheetName;
    private volatile KeyIndex<TKey>? _index;

    /// <summary>Fails with the index of the first row whose key an earlier row has.</summary>
    public RowMap(TRow[] rows, string sheetName)
    {
        _rows = rows;
        _sheetName = sheetName;
        if (!IsAscending()) _index = MakeIndex();
    }

    public int Count => _rows.Length;
    public IEnumerable<TKey> Keys => _rows.Select(row => row.Key);
    public IEnumerable<TRow> Values => _rows;
    public TRow this[TKey key] => TryGetValue(key, out var row) ? row : throw new KeyNotFoundException($"There is no row {key}.");

    public bool ContainsKey(TKey key) => Find(key) >= 0;

    public bool TryGetValue(TKey key, [MaybeNullWhen(false)] out TRow row)
    {
        var place = Find(key);
        row = place >= 0 ? _rows[place] : null;
        return place >= 0;
    }

    public IEnumerator<KeyValuePair<TKey, TRow>> GetEnumerator() => _rows.Select(row => KeyValuePair.Create(row.Key, row)).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>Threads that search for the first time together may each make the same index.</summary>
    private int Find(TKey key) => (_index ??= MakeIndex()).Find(key);

    /// <summary>True when each key is higher than the one before, as in most files; texts would take longer to compare than to index.</summary>
    private bool IsAscending()
    {
        if (!typeof(TKey).IsValueType) return false;
        for (var i = 1; i < _rows.Length; i++)
            if (Comparer<TKey>.Default.Compare(_rows[i - 1].Key, _rows[i].Key) >= 0) return false;
        return true;
    }

    private KeyIndex<TKey> MakeIndex()
    {
        var index = new KeyIndex<TKey>(_rows.Length);
        for (var i = 0; i < _rows.Length; i++)
            if (!index.TryAdd(_rows[i].Key)) throw new TableException($"Row:{i} {_sheetName} already has a row {_rows[i].Key}.");
        return index;
    }
}
