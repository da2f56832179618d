namespace TBL.ItemTable;

/// <summary>Effects of a weapon's critical hits.</summary>
[Sheet]
public sealed partial class ItemCriticalEffectArousing
{
    /// <summary>Item id of a weapon (EquipItem of slot Weapon).</summary>
    [Key] public readonly int ID;
    public readonly int ArousingProbability;
    public readonly string CriticalArousingFX;
    public readonly string CriticalArousingSFX;
}
