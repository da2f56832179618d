namespace Game;

/// <summary>A line on the ground that warns of a skill.</summary>
public sealed partial class LineIndicator : TimedIndicator
{
    public override DecalScaling Scaling => DecalScaling.LengthOnly;

    private protected override bool CountsDelay => false;

    private protected override float Size
    {
        get => Width;
        set => Width = value;
    }
}
