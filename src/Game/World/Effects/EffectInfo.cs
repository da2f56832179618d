namespace Game;

/// <summary>How an effect sits on a body, and at what it points.</summary>
[Authored]
public partial class EffectInfo
{
    /// <summary>It belongs to the side of the target.</summary>
    public bool isTargetBased;
    public eEffectAnchorType effectAnchorType = eEffectAnchorType.HEAD;

    /// <summary>It follows its place.</summary>
    public bool isPersistentParentAnchor = true;
    public eEffectAnchorType effectTargetAnchorType = eEffectAnchorType.RIGHT_HAND;

    /// <summary>It points at the target wherever that goes, instead of where it was.</summary>
    public bool isPersistentParentTargetAnchor = true;
    public string effectResourcePath = "";
}
