namespace TBL.ItemDictionary;

/// <summary>A collection of items and its rewards; the arrays belong together.</summary>
[Sheet]
public sealed partial class ItemDictionary
{
    [Key] public readonly int ID;
    /// <summary>Main tab of the collection.</summary>
    public readonly eItemDictionaryMainType MainType;
    /// <summary>Sub tab of the collection.</summary>
    public readonly eItemDictionarySubType SubType;
    /// <summary>Text id of the collection's title.</summary>
    public readonly int ListTitle;
    /// <summary>Classes for which the collection does not exist.</summary>
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType;
    // Whether entry i of CollectItemID names a class item group instead of an item.
    [Length(5)] public readonly bool[] IsCollectClassGroupItem;
    /// <summary>By entry: an item id, or a class item group id.</summary>
    [Length(5)] public readonly int[] CollectItemID;
    /// <summary>By entry: key of the FixedReward row given for collecting that entry.</summary>
    [Length(5)] public readonly int[] ObtainReward;
    /// <summary>Key of the FixedReward row given for completing the whole collection.</summary>
    public readonly int RewardID;
}
