/// <summary>Tabs of the make screen.</summary>
public enum eMakeItemType
{
    None = -1,
    Weapon = 0,
    Armor = 1,
    Accessory = 2,
    Etc = 3,
    Jewel = 4,
    Max = 5,
}
