namespace Game;

/// <summary>Marks a place of a body that effects sit on.</summary>
public sealed partial class EffectAnchor : DummyBase
{
    public eEffectAnchorType _anchorType = eEffectAnchorType.HEAD;
}
