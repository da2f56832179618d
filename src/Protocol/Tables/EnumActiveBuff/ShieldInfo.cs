namespace TBL.EnumActiveBuff;

/// <summary>The most shields at a time.</summary>
[Sheet]
public sealed partial class ShieldInfo
{
    [Key] public readonly byte ShieldMax;
    public readonly int UnitAbsorbDamage;
}
