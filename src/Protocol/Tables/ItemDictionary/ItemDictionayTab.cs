namespace TBL.ItemDictionary;

/// <summary>A tab of the dictionary.</summary>
[Sheet]
public sealed partial class ItemDictionayTab
{
    [Key] public readonly int ID;
    /// <summary>Main tab the row belongs to.</summary>
    public readonly eItemDictionaryMainType MainType;
    /// <summary>Text id of the main tab's label.</summary>
    public readonly int MainTypeDesc;
    /// <summary>Sub tab the row describes.</summary>
    public readonly eItemDictionarySubType SubType;
    /// <summary>Text id of the sub tab's label.</summary>
    public readonly int SubTypeDesc;
}
