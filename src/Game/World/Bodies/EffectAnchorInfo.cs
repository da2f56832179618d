namespace Game;

/// <summary>A place of a body that holds effects.</summary>
public readonly record struct EffectAnchorInfo(eEffectAnchorType _anchorType, Transform _anchorTransform);
