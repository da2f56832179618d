namespace TBL.PlayerTable;

/// <summary>What a new character of a class wears and carries.</summary>
[Sheet]
public sealed partial class EquipInfo
{
    [Key] public readonly eCharacterClassType ClassType;
    [Length(3)] public readonly string[] PartName;
    [Length(3)] public readonly short[] PartIndex;
    [Length(3)] public readonly bool[] IsEquipPart;
    /// <summary>Item ids of the equipment of a newly created character.</summary>
    [Length(8)] public readonly int[] Initialize_ItemID;
    [Length(4)] public readonly eCostType[] CostType;
    [Length(4)] public readonly int[] CostValue;
    // Item ids of the starting items shown in the welcome popup of the opening cut scene.
    [Length(31)] public readonly int[] Inventory_ItemID;
    [Length(31)] public readonly int[] Inventory_ItemCount;
}
