namespace TBL.ItemTable;

/// <summary>Effects of a weapon's critical hits.</summary>
[Sheet]
public sealed partial class ItemCriticalEffectArousing
{
    [Key] public readonly int ID; // item id of a weapon (EquipItem of slot Weapon)
    public readonly int ArousingProbability;
    public readonly string CriticalArousingFX;
    public readonly string CriticalArousingSFX;
}
