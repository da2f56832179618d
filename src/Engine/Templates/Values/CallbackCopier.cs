/*
 * Makes a new event for the copy and lets CopyFrom fill it, so that the two owners do not share
 * one object.
 */
namespace Engine;

internal sealed class CallbackCopier<T> : ValueCopier<T> where T : CallbackList
{
    public override T Copy(T value, Copying copying)
    {
        var copy = Activator.CreateInstance<T>();
        copy.CopyFrom(value, copying);
        return copy;
    }
}
