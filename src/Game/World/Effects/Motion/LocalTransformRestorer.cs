using System.Numerics;

namespace Game;

/// <summary>Remembers how an object was placed under its parent at first, and puts it back.</summary>
public sealed partial class LocalTransformRestorer : Component
{
    private Vector3 _originalLocalPosition;
    private Quaternion _originalLocalRotation = Quaternion.Identity;
    private Vector3 _originalLocalScale = Vector3.One;

    public void RecordOriginalLocalTransform() =>
        (_originalLocalPosition, _originalLocalRotation, _originalLocalScale) = (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale);

    public void RestoreLocalTransform() => Transform.SetLocal(_originalLocalPosition, _originalLocalRotation, _originalLocalScale);

    protected override void OnStarted() => RecordOriginalLocalTransform();
}
