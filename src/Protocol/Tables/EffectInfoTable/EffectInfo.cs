namespace TBL.EffectInfoTable;

/// <summary>An effect on a character: its asset, place and duration.</summary>
[Sheet]
public sealed partial class EffectInfo
{
    [Key] public readonly int Effect_ID;
    public readonly bool isTargetBased; // the effect is placed relative to the target
    public readonly eEffectAnchorType effectAnchorType; // anchor on the owner's body where the effect is placed
    public readonly bool isPersistentParentAnchor; // the effect stays attached to that anchor
    public readonly eEffectAnchorType effectTargetAnchorType; // anchor on the target's body
    public readonly bool isPersistentParentTargetAnchor; // the effect stays attached to the target's anchor
    // Asset key of the effect object, loaded from the asset bundles and pre-created in the object pool.
    public readonly string effectResourcePath;
}
