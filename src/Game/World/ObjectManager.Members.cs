namespace Game;

public sealed partial class ObjectManager
{
    /// <summary>Makes an object from the template of a class; none when there is no such template.</summary>
    public QXObject? Create(string className, IObjectInfo objectInfo)
    {
        Unbuilt.Tell();
        return null;
    }

    /// <summary>Ends everything that lives in the world.</summary>
    public void AllDestroy() => Unbuilt.Tell();
}
