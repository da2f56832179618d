/*
 * Turns the object in one of four ways, each late frame for the main camera or through Simulate
 * for a given one. Full takes over the camera's rotation, vertical ignores the difference in
 * height, directional turns about the way the object last moved, and chain turns about the way to
 * its target. The last two share FaceAround, and a chain also sets its Y scale and texture tiling
 * from the distance.
 */
using System.Numerics;

namespace Game;

/// <summary>Turns its object towards the camera; a chain also reaches from its object to a target.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class FxBillboard : Component
{
    public enum BillboardType
    {
        Full_Billboard = 0,
        Vertical_Billboard = 1,
        Directional_Billboard = 2,
        Chain_Billboard = 3,
    }

    /// <summary>Which way a chain's texture is repeated.</summary>
    public enum ChainBillboardType
    {
        U_Direction = 0,
        V_Direction = 1,
    }

    private static readonly PropertyId s_texture = "_MainTex";

    public BillboardType billboardType;
    public ChainBillboardType chainBillboardType;
    public Vector2 chainBillboardTilingScale = Vector2.One;
    public Transform? chainBillboardTarget;

    /// <summary>The target belongs to the template.</summary>
    public bool isStaticChainBillboardTarget;

    private Renderer? _renderer;
    private Vector3 _movingDirection = Vector3.UnitZ;
    private Vector3 _prevPosition;

    /// <summary>Turns the object for a camera.</summary>
    public void Simulate(Camera? camera)
    {
        if (camera == null) return;
        var toCamera = camera.Transform.Position - Transform.Position;
        switch (billboardType)
        {
            case BillboardType.Full_Billboard:
                Transform.WorldRotation = camera.Transform.WorldRotation;
                break;
            case BillboardType.Vertical_Billboard:
                // Negated, so that the object looks away from the camera, in line with the full
                // billboard.
                Transform.WorldRotation = Rotation.Look(-(toCamera with { Y = 0 }).Unit());
                break;
            case BillboardType.Directional_Billboard:
                var moved = Transform.Position - _prevPosition;
                // The length is squared, so a step of 0.1 or less since the last call keeps the
                // direction known before.
                if (moved.LengthSquared() > 0.01f) _movingDirection = moved.Unit();
                FaceAround(_movingDirection, toCamera);
                _prevPosition = Transform.Position;
                break;
            case BillboardType.Chain_Billboard:
                Stretch(toCamera);
                break;
        }
    }

    protected override void OnLateFrame() => Simulate(Camera.Main);

    private void Stretch(Vector3 toCamera)
    {
        // Without a live target the way is zero, and the Y scale becomes 0.
        var way = (chainBillboardTarget.Live() ?? Transform).Position - Transform.Position;
        var length = way.Length();
        // Divides by the mean of the parent's scale: under a parent of (2, 2, 2) the sum is 6 and
        // a distance of 10 becomes a local 5, which the parent doubles again.
        if (Transform.Parent is { WorldScale: var scale } && scale.X + scale.Y + scale.Z is > 0 and var sum) length *= 3 / sum;
        FaceAround(way.Unit(), toCamera);
        Transform.LocalScale = Transform.LocalScale with { Y = length };
        _renderer = _renderer.Live() ?? GetComponent<Renderer>();
        if (_renderer == null) return;
        var tiling = chainBillboardType switch
        {
            ChainBillboardType.U_Direction => chainBillboardTilingScale with { X = length * chainBillboardTilingScale.X },
            ChainBillboardType.V_Direction => chainBillboardTilingScale with { Y = length * chainBillboardTilingScale.Y },
            _ => Vector2.One,
        };
        foreach (var material in _renderer.Materials) material.Live()?.SetTiling(s_texture, tiling);
    }

    /// <summary>Faces the camera as far as turning about an axis allows.</summary>
    private void FaceAround(Vector3 axis, Vector3 toCamera)
    {
        // Takes away the part that lies along the axis, which must have length 1 for this: axis
        // (0, 1, 0) and toCamera (3, 4, 0) leave (3, 0, 0).
        var across = toCamera - axis * Vector3.Dot(toCamera, axis);
        // Nothing is left when the camera lies on the axis itself; the rotation then stays as it
        // was.
        if (across.LengthSquared() > 0) Transform.WorldRotation = Rotation.Look(-across.Unit(), axis.LengthSquared() > 0 ? axis : Vector3.UnitY);
    }
}
