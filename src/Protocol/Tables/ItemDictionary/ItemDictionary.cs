namespace TBL.ItemDictionary;

/// <summary>A collection of items and its rewards; the arrays belong together.</summary>
[Sheet]
public sealed partial class ItemDictionary
{
    [Key] public readonly int ID;
    public readonly eItemDictionaryMainType MainType; // main tab of the collection
    public readonly eItemDictionarySubType SubType; // sub tab of the collection
    public readonly int ListTitle; // text id of the collection's title
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType; // classes for which the collection does not exist
    // Whether entry i of CollectItemID names a class item group instead of an item.
    [Length(5)] public readonly bool[] IsCollectClassGroupItem;
    [Length(5)] public readonly int[] CollectItemID; // by entry: an item id, or a class item group id
    [Length(5)] public readonly int[] ObtainReward; // by entry: key of the FixedReward row given for collecting that entry
    public readonly int RewardID; // key of the FixedReward row given for completing the whole collection
}
