using TBL.ItemDictionary;

namespace DB.game;

public partial class t_item_dictionary
{
    private ItemDictionary? _tbl_ItemDictionary;

    private ItemDictionary? tbl_ItemDictionary => ItemDictionary.Find(id, ref _tbl_ItemDictionary);

    /// <summary>Whether a reward waits to be taken: for a collected item, or for the whole set.</summary>
    public bool isGetRewards
    {
        get
        {
            var row = tbl_ItemDictionary;
            if (row?.NonApplyClassType.Contains(RecordHost.Player.class_type) == true) return false;
            var (collected, rewarded) = (item_clear.Count(isClear => isClear), item_reward.Count(isTaken => isTaken));
            return collected > rewarded || !is_reward && collected == row?.CollectItemID.Length;
        }
    }
}
