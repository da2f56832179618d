namespace TBL.ItemTable;

/// <summary>What a costume adds to its item.</summary>
[Sheet]
public sealed partial class Costume
{
    [Key] public readonly int ID;
    public readonly int ClassItemGroupID;
    public readonly eWearingCostumeType EquipSlot;
    public readonly eCharacterClassType EquipClassType;
    public readonly string PartName;
    public readonly string Part;
    public readonly string AnchorType;
    public readonly int DismantleDropID;
}
