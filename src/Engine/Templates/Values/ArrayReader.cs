/*
 * Replaces the whole array with the items that ItemReader finds; earlier items are not kept.
 */
namespace Engine;

internal sealed class ArrayReader<T> : ValueReader<T[]>
{
    public override bool TryRead(in AuthoredValue value, ref T[] field)
    {
        field = [.. ItemReader.Read<T>(value)];
        return true;
    }
}
