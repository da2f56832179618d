namespace TBL.ItemDictionary;

/// <summary>A tab of the dictionary.</summary>
[Sheet]
public sealed partial class ItemDictionayTab
{
    [Key] public readonly int ID;
    public readonly eItemDictionaryMainType MainType; // main tab the row belongs to
    public readonly int MainTypeDesc; // text id of the main tab's label
    public readonly eItemDictionarySubType SubType; // sub tab the row describes
    public readonly int SubTypeDesc; // text id of the sub tab's label
}
