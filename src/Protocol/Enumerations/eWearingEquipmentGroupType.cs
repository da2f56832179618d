/// <summary>Groups of equipment slots.</summary>
public enum eWearingEquipmentGroupType : short
{
    None = 0,
    Weapon = 1,
    Armor = 2,
    Accessory = 3,
    Jewel = 4,
}
