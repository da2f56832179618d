/*
 * Gives the copy an array of its own, whose items pass through copying.Value one by one.
 */
namespace Engine;

internal sealed class ArrayCopier<T> : ValueCopier<T[]>
{
    public override T[] Copy(T[] value, Copying copying)
    {
        // An empty array has nothing that could change, so both may share it.
        if (value.Length == 0) return value;
        var copy = new T[value.Length];
        for (var i = 0; i < copy.Length; i++) copy[i] = copying.Value(value[i]);
        return copy;
    }
}
