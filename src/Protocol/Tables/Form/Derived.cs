namespace TBL;

/// <summary>Values worked out from the rows of a sheet, each once, and forgotten when the sheet is read again.</summary>
internal sealed class Derived<TKey, TValue>(Func<object> rows, Func<TKey, TValue> work) where TKey : notnull
{
    private readonly Dictionary<TKey, TValue> _values = [];
    private object? _rows;

    public TValue this[TKey key]
    {
        get
        {
            if (!ReferenceEquals(_rows, rows())) Clear();
            if (!_values.TryGetValue(key, out var value)) _values.Add(key, value = work(key));
            return value;
        }
    }

    public void Clear()
    {
        _values.Clear();
        _rows = rows();
    }
}
