using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

internal static class ListExtension
{
    /// <summary>Adds without the search through base classes by which arrays make sure that they may hold an item.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static void AddQuickly<T>(this List<T> items, T item) where T : class
    {
        var last = items.Count;
        CollectionsMarshal.SetCount(items, last + 1);
        CollectionsMarshal.AsSpan(items)[last] = item;
    }

    /// <summary>
    /// Removes an item that is looked for from the end: effects come and go while the scenery, which came before them, stays. The first one
    /// is tried before, since pools hand out what waits longest. False when it is not there.
    /// </summary>
    public static bool RemoveNewest<T>(this List<T> items, T item) where T : EngineObject
    {
        var span = CollectionsMarshal.AsSpan(items);
        if (span.Length > 1 && ReferenceEquals(span[0], item))
        {
            items.RemoveAt(0);
            return true;
        }
        for (var i = span.Length - 1; i >= 0; i--)
        {
            if (!ReferenceEquals(span[i], item)) continue;
            items.RemoveAt(i);
            return true;
        }
        return false;
    }
}
