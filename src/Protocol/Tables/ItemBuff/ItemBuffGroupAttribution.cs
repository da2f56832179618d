namespace TBL.ItemBuff;

/// <summary>Buff potions that count as one.</summary>
[Sheet]
public sealed partial class ItemBuffGroupAttribution
{
    [Key] public readonly int ItemBuffGroup;
    public readonly bool OverlapUse; // when true the group has no cool-down on the client
    public readonly int CoolTime; // seconds of cool-down after the group's buff ends
    public readonly int ClientInterpolationCoolTime; // seconds the client adds to CoolTime
}
