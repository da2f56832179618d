namespace Game;

/// <summary>Questions to lists that may be missing or shorter than expected.</summary>
public static class ListExtension
{
    public static int SafeCount<T>(this IReadOnlyList<T>? list) => list?.Count ?? 0;

    public static bool IsNullOrEmpty<T>(this IReadOnlyList<T>? list) => list.SafeCount() < 1;

    public static bool IsValidIndex<T>(this IReadOnlyList<T>? list, int index) => index >= 0 && index < list.SafeCount();

    /// <summary>The element, or the type's default value beyond the ends.</summary>
    public static T? FindAt<T>(this IReadOnlyList<T>? list, int index) => list.IsValidIndex(index) ? list![index] : default;

    /// <summary>The element, or the first one beyond the ends.</summary>
    public static T? FindAtDefualtFirst<T>(this IReadOnlyList<T> list, int index) =>
        list.IsValidIndex(index) ? list[index] : list.Count > 0 ? list[0] : default;

    /// <summary>The element, or the last one beyond the ends.</summary>
    public static T? FindAtDefualtLast<T>(this IReadOnlyList<T> list, int index) =>
        list.IsValidIndex(index) ? list[index] : list.Count > 0 ? list[^1] : default;

    public static bool Exists<T>(this IReadOnlyList<T>? list, Predicate<T> predicate) => list.FindIndex(predicate) >= 0;

    /// <summary>−1 when no element satisfies the predicate.</summary>
    public static int FindIndex<T>(this IReadOnlyList<T>? list, Predicate<T> predicate)
    {
        for (var i = 0; i < list.SafeCount(); i++)
            if (predicate(list![i])) return i;
        return -1;
    }

    /// <summary>As <see cref="FindIndex"/>, from the end.</summary>
    public static int FindLastIndex<T>(this IReadOnlyList<T>? list, Predicate<T> predicate)
    {
        for (var i = list.SafeCount() - 1; i >= 0; i--)
            if (predicate(list![i])) return i;
        return -1;
    }

    public static bool TryGetValue<T>(this IReadOnlyList<T>? list, int index, out T? val)
    {
        val = list.FindAt(index);
        return list.IsValidIndex(index);
    }

    /// <summary>False, with nothing changed, when a place does not exist.</summary>
    public static bool Swap<T>(this IList<T>? list, int indexA, int indexB)
    {
        if (list is null || !IsPlace(indexA) || !IsPlace(indexB)) return false;
        (list[indexA], list[indexB]) = (list[indexB], list[indexA]);
        return true;

        bool IsPlace(int index) => index >= 0 && index < list.Count;
    }

    /// <summary>
    /// Sorts so that equal elements keep their order, also by a rule that contradicts itself, at which the library's sort may throw.
    /// </summary>
    public static void SortStably<T>(this List<T> list, Comparison<T> compare)
    {
        if (list.Count < 2) return;
        var half = list.Count / 2;
        var (left, right) = (list.GetRange(0, half), list.GetRange(half, list.Count - half));
        left.SortStably(compare);
        right.SortStably(compare);
        for (int i = 0, l = 0, r = 0; i < list.Count; i++)
            list[i] = r == right.Count || (l < left.Count && compare(left[l], right[r]) <= 0) ? left[l++] : right[r++];
    }

    /// <summary>Any element, all alike.</summary>
    public static T? Random<T>(this IReadOnlyList<T>? list) => list.IsNullOrEmpty() ? default : list![Dice.Range(0, list.Count)];
}
