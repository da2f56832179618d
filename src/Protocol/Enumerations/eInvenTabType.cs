/// <summary>Tabs and sub-tabs of the inventory.</summary>
public enum eInvenTabType : short
{
    None = 0,
    /// <summary>
    /// The tens digit stands for the tab and the units for the sub-tab: Armor, 12, gives 12 / 10 *
    /// 10 = 10, EquipAll. Gem, 30, has no sub-tabs.
    /// </summary>
    EquipAll = 10,
    Weapon = 11,
    Armor = 12,
    Accessory = 13,
    Jewel = 14,
    CostumeAll = 20,
    CostumeWeapon = 21,
    CostumeClothes = 22,
    CostumeBack = 23,
    Gem = 30,
    ConsumeAll = 40,
    Consumable = 41,
    MakeMaterial = 42,
    Etc = 43,
}
