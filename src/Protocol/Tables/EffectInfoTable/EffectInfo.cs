namespace TBL.EffectInfoTable;

/// <summary>An effect on a character: its asset, place and duration.</summary>
[Sheet]
public sealed partial class EffectInfo
{
    [Key] public readonly int Effect_ID;
    public readonly bool isTargetBased;
    public readonly eEffectAnchorType effectAnchorType;
    public readonly bool isPersistentParentAnchor;
    public readonly eEffectAnchorType effectTargetAnchorType;
    public readonly bool isPersistentParentTargetAnchor;
    public readonly string effectResourcePath;
}
