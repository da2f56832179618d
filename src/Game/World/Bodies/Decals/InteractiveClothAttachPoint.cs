using System.Numerics;

namespace Game;

/// <summary>Holds the upper edge of a cloth and runs a little ahead of what carries it.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class InteractiveClothAttachPoint : Component
{
    /// <summary>The share of the way since the last physics step that it is ahead.</summary>
    public float offsetCorrectionRatio = 0.5f;

    private Vector3 _previousParentPosition = Vector3.One;

    public void UpdateClothOffsetCorrection()
    {
        if (Transform.Parent is not { } parent) return;
        var way = parent.Position - _previousParentPosition;
        Transform.LocalPosition = Vector3.Transform(way, Quaternion.Conjugate(Transform.WorldRotation)) * offsetCorrectionRatio;
    }

    protected override void OnStarted() => RememberParent();

    protected override void OnPhysicsTick() => RememberParent();

    protected override void OnLateFrame() => UpdateClothOffsetCorrection();

    private void RememberParent()
    {
        if (Transform.Parent is { } parent) _previousParentPosition = parent.Position;
    }
}
