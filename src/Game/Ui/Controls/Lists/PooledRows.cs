namespace Game;

/// <summary>
/// Fills a list with the children that it has already, and with copies of a template when they run out. What is left over is hidden in
/// the end: <c>using var rows = new PooledRows&lt;Row&gt;(list, template);</c>
/// </summary>
/// <param name="first">The first child that may be a row.</param>
internal ref struct PooledRows<T>(Transform list, T template, int first = 0) where T : Component
{
    /// <summary>The list's first child is the template.</summary>
    public PooledRows(Transform list) : this(list, list.GetChild(0).GetComponent<T>()!) { }

    public int Count { get; private set; }

    public T Next()
    {
        var index = first + Count++;
        var row = index < list.ChildCount ? list.GetChild(index).GetComponent<T>()! : template.Copy(list);
        row.Owner.SetActive(true);
        return row;
    }

    public readonly void Dispose()
    {
        for (var i = first + Count; i < list.ChildCount; i++) list.GetChild(i).Owner.SetActive(false);
    }
}
