using System.ComponentModel;

namespace Engine;

/// <summary>What the generator writes for each class that templates use: its fields by name, and how to copy them.</summary>
[EditorBrowsable(EditorBrowsableState.Never)]
public interface IAuthored
{
    /// <summary>False when there is no such field.</summary>
    bool SetAuthored(string name, in AuthoredValue value);

    /// <summary>Takes over the authored fields of an object of the same class.</summary>
    void CopyAuthored(IAuthored from, Copying copying);

    /// <summary>Names the links to objects and components that must be there and are not.</summary>
    void ListMissing(List<string> names);
}
