/*
 * Runs callbacks over arrays, lists and dictionaries, and searches, fills or draws from them.
 * ForEach visits every element, while ForEach2 lets the callback end the loop by its answer. The
 * random picks lean on ListExtension to cope with empty lists.
 */
namespace Game;

/// <summary>Loops and searches by predicate.</summary>
public static partial class CollectionsEx
{
    public static void ForEach<T>(this T[]? array, Action<T> action)
    {
        // A missing array counts as empty here; ForEach2 throws on one.
        foreach (var element in array ?? []) action(element);
    }

    public static void ForEach<TKey, TValue>(this Dictionary<TKey, TValue> dict, Action<KeyValuePair<TKey, TValue>> action) where TKey : notnull
    {
        // The action must not add entries, or the enumerator throws on its next step.
        foreach (var pair in dict) action(pair);
    }

    /// <summary>Goes on until the action says <see cref="ForEachControl.Stop"/>.</summary>
    public static void ForEach2<T>(this T[] array, ForEachAction<T> action)
    {
        foreach (var element in array)
            if (action(element) == ForEachControl.Stop) return;
    }

    /// <inheritdoc cref="ForEach2{T}(T[], ForEachAction{T})"/>
    public static void ForEach2<T>(this List<T> list, ForEachAction<T> action)
    {
        // An action that adds or removes items must answer Stop at once, since the next step would
        // throw.
        foreach (var element in list)
            if (action(element) == ForEachControl.Stop) return;
    }

    /// <inheritdoc cref="ForEach2{T}(T[], ForEachAction{T})"/>
    public static void ForEach2<TKey, TValue>(this Dictionary<TKey, TValue> dict, ForEachAction<KeyValuePair<TKey, TValue>> action) where TKey : notnull
    {
        foreach (var pair in dict)
            if (action(pair) == ForEachControl.Stop) return;
    }

    public static int CountIf<T>(this IEnumerable<T> sequence, Func<T, bool> predicate) => sequence.Count(predicate);

    /// <summary>
    /// Without a match this gives the type's default, so 0 from an int array may be a find or none;
    /// CheckHas tells them apart.
    /// </summary>
    public static T? FindIf<T>(this T[] array, Predicate<T> predicate) => Array.Find(array, predicate);

    public static bool CheckHas<T>(this T[] array, Predicate<T> predicate) => Array.Exists(array, predicate);

    /// <summary>False when the list holds an equal item already.</summary>
    public static bool AddUnique<T>(this List<T> list, T item)
    {
        if (list.Contains(item)) return false;
        list.Add(item);
        return true;
    }

    /// <summary>−1 for an empty or missing list.</summary>
    public static int RandomPickIndex<T>(this List<T>? list) => list.IsNullOrEmpty() ? -1 : Dice.Range(0, list!.Count);

    /// <summary>
    /// An empty list gives the default value, where RandomPickIndex gives −1.
    /// </summary>
    public static T? RandomPick<T>(this List<T> list) => list.Random();
}
