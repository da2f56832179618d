/// <summary>Equipment slots.</summary>
public enum eWearingEquipmentType : short
{
    None = 0,
    Weapon = 1,
    Armor = 2,
    Belt = 3,
    Gloves = 4,
    Shoes = 5,
    Necklace = 6,
    Earrings = 7,
    Ring = 8,
    Rune = 9,
    Charm = 10,
    /// <summary>
    /// One above Charm, 10: a bound for loops over the slots 1 to 10, and no slot itself.
    /// </summary>
    Max = 11,
}
