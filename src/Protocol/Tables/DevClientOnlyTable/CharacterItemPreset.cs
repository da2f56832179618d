namespace TBL.DevClientOnlyTable;

/// <summary>Items for test characters.</summary>
[Sheet]
public sealed partial class CharacterItemPreset
{
    [Key] public readonly int ID;
    public readonly string PresetDesc;
    [Length(5)] public readonly int[] ClassItemID;
    [Length(15)] public readonly int[] NormalItemID;
}
