/*
 * Tells by the first character where a reference leads: to an asset through the source, or to an
 * object of the tree through the builder. A lookup that fails leaves null in the field and still
 * counts as read, since the failure has been reported already and false would cause a second
 * message.
 */
namespace Engine;

/// <summary>An object or component of the template by its path ("/Panel/Title"), an asset ("@UI/Icons/Sword"), or nothing.</summary>
internal sealed class ReferenceReader<T> : ValueReader<T?> where T : class
{
    public override bool TryRead(in AuthoredValue value, ref T? field)
    {
        var text = value.Text;
        if (text.Length == 0) field = null;
        else if (text[0] == '@') field = value.Builder?.Source.Load<T>(text[1..], value.Line);
        else if (text[0] == '/') field = Find(value);
        else return false;
        return true;
    }

    private static T? Find(in AuthoredValue value)
    {
        if (value.Builder?.Find(value.Text) is not { } found)
        {
            value.Report($"{value.Name}: there is no object {value.Text}; / is the root of this file.");
            return null;
        }
        // The object itself is taken if it is a T; otherwise its component of that type is sought.
        var wanted = found as T ?? found.GetComponent(typeof(T)) as T;
        if (wanted is null) value.Report($"{value.Name}: {value.Text} has no {typeof(T).Name}.");
        return wanted;
    }
}
