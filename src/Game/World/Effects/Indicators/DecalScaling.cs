namespace Game;

/// <summary>What the size of a mark on the ground changes.</summary>
public enum DecalScaling
{
    None = 0,
    LengthAndHeight = 1,
    LengthOnly = 2,
}
