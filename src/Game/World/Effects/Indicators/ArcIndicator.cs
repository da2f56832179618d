namespace Game;

/// <summary>A sector on the ground that warns of a skill. It opens like a fan.</summary>
public sealed partial class ArcIndicator : TimedIndicator
{
    private const float Closed = 2;

    /// <summary>Projectors of the two edges, if the template draws them by themselves.</summary>
    [Waiting("The mark draws its own edges.")]
    public Transform? LBorder, RBorder;

    public override DecalScaling Scaling => DecalScaling.LengthAndHeight;

    public override void SetAngle(float angle)
    {
        base.SetAngle(angle);
        if (LBorder) LBorder.LocalRotation = Rotation.FromEuler(0, 0, (angle + Closed) * 0.5f);
        if (RBorder) RBorder.LocalRotation = Rotation.FromEuler(0, 0, (Closed - angle) * 0.5f);
    }

    private protected override void Begin(float size) => Scale = size;

    private protected override void Grow(float share, float size) => SetAngle(share * Angle);

    private protected override void Close() => Angle = Closed;

    private protected override void Finish() => OnHide();
}
