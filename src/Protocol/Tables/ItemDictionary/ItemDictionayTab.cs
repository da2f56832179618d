namespace TBL.ItemDictionary;

/// <summary>A tab of the dictionary.</summary>
[Sheet]
public sealed partial class ItemDictionayTab
{
    [Key] public readonly int ID;
    public readonly eItemDictionaryMainType MainType;
    public readonly int MainTypeDesc;
    public readonly eItemDictionarySubType SubType;
    public readonly int SubTypeDesc;
}
