namespace TBL.ItemDictionary;

/// <summary>A collection of items and its rewards; the arrays belong together.</summary>
[Sheet]
public sealed partial class ItemDictionary
{
    [Key] public readonly int ID;
    public readonly eItemDictionaryMainType MainType;
    public readonly eItemDictionarySubType SubType;
    public readonly int ListTitle;
    [Length(2)] public readonly eCharacterClassType[] NonApplyClassType;
    [Length(5)] public readonly bool[] IsCollectClassGroupItem;
    [Length(5)] public readonly int[] CollectItemID;
    [Length(5)] public readonly int[] ObtainReward;
    public readonly int RewardID;
}
