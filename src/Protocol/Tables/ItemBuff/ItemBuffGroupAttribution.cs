namespace TBL.ItemBuff;

/// <summary>Buff potions that count as one.</summary>
[Sheet]
public sealed partial class ItemBuffGroupAttribution
{
    [Key] public readonly int ItemBuffGroup;
    /// <summary>When true the group has no cool-down on the client.</summary>
    public readonly bool OverlapUse;
    /// <summary>Seconds of cool-down after the group's buff ends.</summary>
    public readonly int CoolTime;
    /// <summary>Seconds the client adds to CoolTime.</summary>
    public readonly int ClientInterpolationCoolTime;
}
