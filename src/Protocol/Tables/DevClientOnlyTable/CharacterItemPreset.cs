namespace TBL.DevClientOnlyTable;

/// <summary>Items for test characters.</summary>
[Sheet]
public sealed partial class CharacterItemPreset
{
    [Key] public readonly int ID;
    public readonly string PresetDesc; // description of the preset
    [Length(5)] public readonly int[] ClassItemID; // item ids (class items)
    [Length(15)] public readonly int[] NormalItemID; // item ids (other items)
}
