namespace TBL.ItemTable;

/// <summary>What a costume adds to its item.</summary>
[Sheet]
public sealed partial class Costume
{
    [Key] public readonly int ID;
    public readonly int ClassItemGroupID;
    public readonly eWearingCostumeType EquipSlot;
    /// <summary>Class that can wear it.</summary>
    public readonly eCharacterClassType EquipClassType;
    /// <summary>Name of the character-model part that the costume replaces.</summary>
    public readonly string PartName;
    /// <summary>Asset path of that part.</summary>
    public readonly string Part;
    /// <summary>Name of a value of eTransformAnchorType at which the part is attached.</summary>
    public readonly string AnchorType;
    public readonly int DismantleDropID;
}
