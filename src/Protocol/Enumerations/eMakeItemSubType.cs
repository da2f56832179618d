/// <summary>Sub-tabs of the make screen.</summary>
public enum eMakeItemSubType
{
    /// <summary>
    /// None is -1 because 0 is Weapon; a field that nobody sets therefore reads as Weapon, not as
    /// None.
    /// </summary>
    None = -1,
    Weapon = 0,
    Armor = 1,
    Belt = 2,
    Gloves = 3,
    Shoes = 4,
    Earring = 5,
    Ring = 6,
    Necklace = 7,
    Rune = 8,
    Potion = 9,
    Gem = 10,
    Guardian_Etc = 11,
    Material = 12,
}
