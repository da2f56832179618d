using DB;
using DB.game;
using TBL.ItemDictionary;
using TBL.RewardTable;

namespace Game;

/// <summary>A collection as the player's character sees it: which things belong to it, and which of them it has ever held.</summary>
public sealed class DictionaryItemData
{
    /// <summary>The thing at each place; 0 where there is none for the player's class, so that places keep their numbers.</summary>
    public readonly List<int> itemIdList = new(5);

    public ItemDictionary tblItemDictionary { get; private set; } = null!;

    public FixedReward? tblFixedReward { get; private set; }

    /// <summary>None as long as the character has nothing of the collection.</summary>
    public t_item_dictionary? itemDictionary { get; set; }

    /// <summary>The reward for the whole was just taken: its row celebrates once.</summary>
    public bool needPlayCompleteEffect { get; set; }

    public int tblId => tblItemDictionary.ID;

    public int collectItemTotalCount => tblItemDictionary.CollectItemID.Length;

    public int cleardItemCount => itemDictionary?.item_clear.Count(static isHad => isHad) ?? 0;

    public float progessValue => (float)cleardItemCount / Math.Max(1, collectItemTotalCount);

    public bool HasReward => itemDictionary is { isGetRewards: true };

    public void SetData(ItemDictionary row)
    {
        (tblItemDictionary, tblFixedReward) = (row, FixedReward.Map_.GetValueOrDefault(row.RewardID));
        itemIdList.Clear();
        for (var place = 0; place < row.CollectItemID.Length; place++) itemIdList.Add(row.ItemAt(place, RecordHost.Player.class_type));
    }

    /// <summary>-1 for what does not belong to it.</summary>
    public int FindItemIndex(int itemId) => itemIdList.IndexOf(itemId);

    public bool IsCleard(int itemId) => IsMarked(itemDictionary?.item_clear, itemId);

    /// <summary>The reward for the one thing was taken.</summary>
    public bool IsRecivedReward(int itemId) => IsCleard(itemId) && IsMarked(itemDictionary?.item_reward, itemId);

    public bool IsAllCleard() => itemDictionary is { } held && Enumerable.Range(0, collectItemTotalCount).All(place => held.item_clear.ElementAtOrDefault(place));

    public bool IsRecivedCompleteReward() => itemDictionary is { is_reward: true };

    private bool IsMarked(bool[]? marks, int itemId) => FindItemIndex(itemId) is >= 0 and var place && marks?.ElementAtOrDefault(place) == true;
}
