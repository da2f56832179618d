namespace UIExtension.Table.Item;

/// <summary>Slots as equipment is sorted.</summary>
public enum eEquipmentType
{
    None = -1,
    Weapon = 0,
    Armor = 1,
    acc1 = 2,
    acc2 = 3,
    acc3 = 4,
    acc4 = 5,
    SubEquip = 6,
}
