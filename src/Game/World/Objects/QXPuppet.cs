using System.Numerics;

namespace Game;

/// <summary>A visual object that carries what was loaded for it.</summary>
public partial class QXPuppet : QXAVObject
{
    public override void OnAsyncLoadCompleted(AsyncOperation? obj, bool success)
    {
        base.OnAsyncLoadCompleted(obj, success);
        if (_resourceObject == null) return;
        _resourceObject.SetActive(true);
        _resourceObject.Transform.SetParent(Transform, keepWorld: false);
        _resourceObject.Transform.LocalPosition = Vector3.Zero;
    }
}
