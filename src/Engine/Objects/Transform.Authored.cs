/*
 * Reads the local placement from template values or copies it from another transform, leaving
 * world values to be worked out when asked for.
 */
namespace Engine;

public partial class Transform
{
    /// <summary>Templates place an object by "pos", "rotation" in degrees, and "scale".</summary>
    public override bool SetAuthored(string name, in AuthoredValue value)
    {
        switch (name)
        {
            case "pos": value.Read(ref _localPosition); break;
            case "rotation": value.Read(ref _localRotation); break;
            case "scale": value.Read(ref _localScale); break;
            default: return base.SetAuthored(name, value);
        }
        // The cases write the fields directly, past the setters, so the world values must be
        // marked stale here; OnPositionSet is not called.
        Invalidate();
        return true;
    }

    public override void CopyAuthored(IAuthored from, Copying copying)
    {
        base.CopyAuthored(from, copying);
        var original = (Transform)from;
        SetLocal(original._localPosition, original._localRotation, original._localScale);
    }
}
