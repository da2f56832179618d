namespace TBL.EffectInfoTable;

/// <summary>An effect on a character: its asset, place and duration.</summary>
[Sheet]
public sealed partial class EffectInfo
{
    [Key] public readonly int Effect_ID;
    /// <summary>The effect is placed relative to the target.</summary>
    public readonly bool isTargetBased;
    /// <summary>Anchor on the owner's body where the effect is placed.</summary>
    public readonly eEffectAnchorType effectAnchorType;
    /// <summary>The effect stays attached to that anchor.</summary>
    public readonly bool isPersistentParentAnchor;
    /// <summary>Anchor on the target's body.</summary>
    public readonly eEffectAnchorType effectTargetAnchorType;
    /// <summary>The effect stays attached to the target's anchor.</summary>
    public readonly bool isPersistentParentTargetAnchor;
    // Asset key of the effect object, loaded from the asset bundles and pre-created in the object pool.
    public readonly string effectResourcePath;
}
