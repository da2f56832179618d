namespace TBL.ItemTable;

/// <summary>Effects of a weapon's critical hits.</summary>
[Sheet]
public sealed partial class ItemCriticalEffectArousing
{
    [Key] public readonly int ID;
    public readonly int ArousingProbability;
    public readonly string CriticalArousingFX;
    public readonly string CriticalArousingSFX;
}
