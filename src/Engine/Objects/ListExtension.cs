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
}
