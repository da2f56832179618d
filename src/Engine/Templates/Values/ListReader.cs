/*
 * Puts a new list into the field, so items that it held before are dropped.
 */
namespace Engine;

internal sealed class ListReader<T> : ValueReader<List<T>>
{
    public override bool TryRead(in AuthoredValue value, ref List<T> field)
    {
        field = ItemReader.Read<T>(value);
        return true;
    }
}
