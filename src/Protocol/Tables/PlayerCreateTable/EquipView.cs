namespace TBL.PlayerCreateTable;

/// <summary>Equipment that the creation screens show a class in.</summary>
[Sheet]
public sealed partial class EquipView
{
    [Key] public readonly eCharacterClassType ClassType;
    [Length(3)] public readonly int[] Weapon_ItemID; // weapon item id of each preview set
    [Length(3)] public readonly int[] Body_ItemID; // body item id of each preview set
    [Length(3)] public readonly string[] IconName;
}
