namespace Game;

/// <summary>The colour of a gauge between two shares.</summary>
[Authored]
public sealed partial class FilledColorInfo
{
    public float filledAmountMin;
    public float filledAmountMax = 0.3f;
    public Color filledColor = new(1, 0, 0);
}
