namespace TBL.ItemBuff;

/// <summary>Buff potions that count as one.</summary>
[Sheet]
public sealed partial class ItemBuffGroupAttribution
{
    [Key] public readonly int ItemBuffGroup;
    public readonly bool OverlapUse;
    public readonly int CoolTime;
    public readonly int ClientInterpolationCoolTime;
}
