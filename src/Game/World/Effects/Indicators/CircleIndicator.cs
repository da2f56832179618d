namespace Game;

/// <summary>A circle on the ground that warns of a skill.</summary>
public sealed partial class CircleIndicator : TimedIndicator
{
    public override DecalScaling Scaling => DecalScaling.LengthAndHeight;

    private protected override void Begin(float size) => Angle = 360;
}
