/*
 * Asks copying.Reference what the copy shall refer to, instead of duplicating the object here.
 */
namespace Engine;

internal sealed class ReferenceCopier<T> : ValueCopier<T> where T : class
{
    public override T Copy(T value, Copying copying) => copying.Reference(value)!;
}
