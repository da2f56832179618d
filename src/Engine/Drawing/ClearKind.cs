namespace Engine;

/// <summary>What a camera lays under its picture.</summary>
public enum ClearKind
{
    Sky,
    Color,
    Depth,
    Nothing,
}
