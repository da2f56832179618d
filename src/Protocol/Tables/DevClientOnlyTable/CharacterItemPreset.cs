namespace TBL.DevClientOnlyTable;

/// <summary>Items for test characters.</summary>
[Sheet]
public sealed partial class CharacterItemPreset
{
    [Key] public readonly int ID;
    /// <summary>Description of the preset.</summary>
    public readonly string PresetDesc;
    /// <summary>Item ids (class items).</summary>
    [Length(5)] public readonly int[] ClassItemID;
    /// <summary>Item ids (other items).</summary>
    [Length(15)] public readonly int[] NormalItemID;
}
