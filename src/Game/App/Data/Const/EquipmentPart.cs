namespace Const;

/// <summary>Parts of a character model.</summary>
public static class EquipmentPart
{
    public const string WEAPON_PART_NAME = "Weapon";
    public const string BODY_PART_NAME = "Body";
}
