using System.Runtime.InteropServices;

namespace Engine;

internal static class ListExtension
{
    /// <summary>
    /// Removes an item that is looked for from the end: effects come and go while the scenery, which came before them, stays. False when
    /// it is not there.
    /// </summary>
    public static bool RemoveNewest<T>(this List<T> items, T item) where T : EngineObject
    {
        var span = CollectionsMarshal.AsSpan(items);
        for (var i = span.Length - 1; i >= 0; i--)
        {
            if (!ReferenceEquals(span[i], item)) continue;
            items.RemoveAt(i);
            return true;
        }
        return false;
    }
}
