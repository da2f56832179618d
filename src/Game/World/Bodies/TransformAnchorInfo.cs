namespace Game;

/// <summary>A place of a body that something is hung on or aimed at.</summary>
public readonly record struct TransformAnchorInfo(eTransformAnchorType _anchorType, Transform _anchorTransform);
