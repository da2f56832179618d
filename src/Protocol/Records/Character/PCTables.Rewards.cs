/*
 * Decides whether a fixed reward fits before it is given. CanReceiveReward asks the private checks
 * about currencies, bag and guardians in turn, and shows a popup for the first that fails. Nothing
 * is added or reserved here.
 */
using TBL.CostTable;
using TBL.ItemTable;
using TBL.RewardTable;

namespace DB.game;

public partial class PCTables
{
    private const int TooManyGoods = 4300020, BagFull = 2000280, GuardiansFull = 6000280;

    /// <summary>Whether there is room for a reward; if not, the player is told what is full.</summary>
    public bool CanReceiveReward(int rewardID_)
    {
        // An id without a row passes, with no popup.
        if (!FixedReward.Map_.TryGetValue(rewardID_, out var reward)) return true;
        if (!HasRoomForGoods(reward)) RecordHost.OpenMessagePopup(TooManyGoods);
        else if (!HasRoomForItems(reward)) RecordHost.OpenMessagePopup(BagFull);
        else if (!HasRoomForGuardian(reward)) RecordHost.OpenMessagePopup(GuardiansFull);
        else return true;
        return false;
    }

    /// <summary>Whether the balance in a currency stays within its limit.</summary>
    public bool CanRecieveGoods(eCostType costType, int addValue) =>
        Cost.Map_.TryGetValue(costType, out var row) && GetCostType(costType) + addValue <= row.MaxCount;

    /// <summary>
    /// Pairs of type None are skipped; a currency without a row in Cost counts as having no room.
    /// </summary>
    private bool HasRoomForGoods(FixedReward reward) =>
        reward.CostType.Zip(reward.CostValue).All(goods => goods.First == eCostType.None || CanRecieveGoods(goods.First, goods.Second));

    /// <summary>Costumes take no room in the bag.</summary>
    private bool HasRoomForItems(FixedReward reward)
    {
        // Each item id or class group counts as one place, whatever stacks are already in the bag.
        var items = reward.ItemID.Count(id => id > 0 && !Costume.Map_.ContainsKey(id))
            + reward.ClassItemGroupID.Count(group => group > 0 && !IsCostumeGroup(group));
        // A reward without such items passes even when the bag is full. Otherwise the limit itself
        // is allowed: 2 items with 60 pieces and 38 stacks fit into 100.
        return items == 0 || items + inventory.Count + consume_inventory.Count <= RecordHost.Player.character.MaxInventoryCount;
    }

    private static bool IsCostumeGroup(int group) => Array.Exists(Costume.Array_, costume => costume.ClassItemGroupID == group);

    /// <summary>
    /// The comparison is strict because one place must still be free for the new guardian.
    /// </summary>
    private bool HasRoomForGuardian(FixedReward reward) => reward.GuardianID < 1 || guardianList.Count < guardianInfo.MaxInventoryCount;
}
