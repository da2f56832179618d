/*
 * Handles the empty case itself and leaves all other values to the reader of T.
 */
namespace Engine;

/// <summary>Empty for none.</summary>
internal sealed class NullableReader<T> : ValueReader<T?> where T : struct
{
    public override bool TryRead(in AuthoredValue value, ref T? field)
    {
        // Starts from the present value, so a record keeps the fields that its element does not
        // mention.
        var read = field.GetValueOrDefault();
        // An element without text still counts as a value; only an empty attribute or list part
        // means none.
        var none = value.Text.Length == 0 && value.Node is null;
        if (!none && !ValueReader<T>.Instance.TryRead(value, ref read)) return false;
        field = none ? null : read;
        return true;
    }
}
