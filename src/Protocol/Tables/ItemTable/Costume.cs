namespace TBL.ItemTable;

/// <summary>What a costume adds to its item.</summary>
[Sheet]
public sealed partial class Costume
{
    [Key] public readonly int ID;
    public readonly int ClassItemGroupID;
    public readonly eWearingCostumeType EquipSlot;
    public readonly eCharacterClassType EquipClassType; // class that can wear it
    public readonly string PartName; // name of the character-model part that the costume replaces
    public readonly string Part; // asset path of that part
    public readonly string AnchorType; // name of a value of eTransformAnchorType at which the part is attached
    public readonly int DismantleDropID;
}
