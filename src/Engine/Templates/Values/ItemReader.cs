namespace Engine;

/// <summary>Reads the items of arrays and lists: one child element each, or a text with commas.</summary>
internal static class ItemReader
{
    public static List<T> Read<T>(in AuthoredValue value)
    {
        var items = new List<T>();
        if (value.Node is { Children.Length: > 0 } node)
            foreach (var child in node.Children) Add(items, new AuthoredValue(value.Builder, child.Name, child.Text, child.Line, child));
        else
            foreach (var part in ValueTexts.Parts(value.Text)) Add(items, new AuthoredValue(value.Builder, value.Name, part, value.Line));
        return items;
    }

    /// <summary>An item that cannot be read keeps its place, empty, since code finds items by number.</summary>
    private static void Add<T>(List<T> items, AuthoredValue value)
    {
        T item = default!;
        value.Read(ref item);
        items.Add(item);
    }
}
