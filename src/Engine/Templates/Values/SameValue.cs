/*
 * Hands the value on as it is, for the value types and strings that ValueCopier sends here.
 */
namespace Engine;

internal sealed class SameValue<T> : ValueCopier<T>
{
    public override T Copy(T value, Copying copying) => value;
}
