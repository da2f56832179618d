namespace Game;

/// <summary>Marks a place of a body that the game looks for: where to aim, where the name hangs, where a guardian follows.</summary>
public sealed partial class TransformAnchor : DummyBase
{
    public eTransformAnchorType _anchorType = eTransformAnchorType.ViewTarget;
}
