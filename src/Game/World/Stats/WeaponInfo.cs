using TBL.ItemTable;
using TBL.PlayerTable;

namespace Game;

/// <summary>A weapon with what it looks like and what it does.</summary>
[Authored]
public partial class WeaponInfo
{
    public int weaponIndex;
    public string weaponName = "Sword";
    public string? weaponResourcePath;
    public SceneObject? weaponObject;

    public float VerticalAimingOffset { get; set; }
    public int PhysicalAttackPower { get; set; }
    public int MagicalAttackPower { get; set; } = 10;
    public int PhysicalDefense { get; set; } = 10;
    public int MagicalDefense { get; set; } = 10;
    public int KnockBackResist { get; set; }
    public int HP { get; set; } = 10;

    /// <summary>How much of the attack power is left to chance.</summary>
    public float PhysicalAttackPowerRandomRatio { get; set; } = 0.1f;
    public float MagicalAttackPowerRandomRatio { get; set; } = 0.1f;

    public float CriticalAttackPossibility { get; set; }
    public float CriticalAttackDamageIncreaseRatio { get; set; }

    /// <summary>Weapons of players have no values of their own: their items' rows hold them.</summary>
    public void SetWeaponInfoStat(Character tbl_character, Item item) { }
}
