namespace Engine;

internal sealed class RecordCopier<T> : ValueCopier<T> where T : IAuthored
{
    public override T Copy(T value, Copying copying)
    {
        // The same class as the value's, which may derive from the field's.
        var copy = (T)Activator.CreateInstance(value.GetType(), nonPublic: true)!;
        copy.CopyAuthored(value, copying);
        return copy;
    }
}
