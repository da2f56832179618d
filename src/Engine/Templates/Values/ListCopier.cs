/*
 * Fills a new list in the same order, with copying.Value giving each item of the copy.
 */
namespace Engine;

internal sealed class ListCopier<T> : ValueCopier<List<T>>
{
    public override List<T> Copy(List<T> value, Copying copying)
    {
        var copy = new List<T>(value.Count);
        foreach (var item in value) copy.Add(copying.Value(item));
        return copy;
    }
}
