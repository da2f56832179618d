namespace TBL.PlayerCreateTable;

/// <summary>Equipment that the creation screens show a class in.</summary>
[Sheet]
public sealed partial class EquipView
{
    [Key] public readonly eCharacterClassType ClassType;
    /// <summary>Weapon item id of each preview set.</summary>
    [Length(3)] public readonly int[] Weapon_ItemID;
    /// <summary>Body item id of each preview set.</summary>
    [Length(3)] public readonly int[] Body_ItemID;
    [Length(3)] public readonly string[] IconName;
}
