namespace Engine;

/// <summary>Values in a file of their own, loaded by path and shared by all who refer to it.</summary>
public abstract class DataAsset : EngineObject, IAuthored
{
    public virtual bool SetAuthored(string name, in AuthoredValue value) => false;

    public virtual void CopyAuthored(IAuthored from, Copying copying) { }

    public virtual void ListMissing(List<string> names) { }
}
