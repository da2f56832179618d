/*
 * Holds the ways to fill the popup, one for each form in which rewards arrive. All follow the same
 * order: Begin sets the countdown and resets the slot counter, NextSlot hands out one slot per
 * entry, and Finish hides unused slots and fits the height. Lists of one type go through Fill,
 * single rewards through FillOne.
 */
using DB;
using DB.game;
using OutGame;
using TBL.ItemTable;
using TBL.Shop;

namespace Game;

public partial class UICommonRewardPopup
{
    /// <summary>Shows what a server gave; things of one kind are counted together, also in the record itself.</summary>
    public virtual void InitRewardList(RewardInfo rewardInfo)
    {
        // Comes first so that each kind takes one slot. Merging the same record again changes no
        // count, as every kind then occurs once.
        RewardMerge.Merge(rewardInfo);
        Begin(AutoCloseTime);
        // The lookup stands before NextSlot, so a uid without a guardian leaves no empty slot.
        foreach (var uid in rewardInfo.guardianUidList ?? [])
            if (FindGuardian(uid) is { } guardian) NextSlot()?.SetRewardGuardianSlot(guardian.id, 1);
        foreach (var cost in rewardInfo.costList ?? []) NextSlot()?.SetRewardItemSlot(cost.type, cost.value);
        foreach (var item in rewardInfo.items ?? []) NextSlot()?.SetRewardItemSlot(item);
        foreach (var item in rewardInfo.costumeItems ?? []) NextSlot()?.SetRewardItemSlot(item);
        foreach (var item in rewardInfo.consumeItems ?? []) NextSlot()?.SetRewardItemSlot(item);
        foreach (var title in rewardInfo.titleIds ?? []) NextSlot()?.SetRewardTitleSlot(title);
        if (rewardInfo.addStyleExp > 0) NextSlot()?.SetRewardExpSlot(rewardInfo.addStyleExp, eNonCostValueType.StyleExp);
        Finish();
    }

    /// <summary>Shows what a purchase gives, until the player touches it.</summary>
    public void InitRewardList(ShopRewardInfo rewardInfo, int purchaseCount)
    {
        // Taking a frame's time from float.MaxValue is lost in rounding, so the countdown never
        // runs out and the background button has to close the popup.
        Begin(Endless);
        // Amounts are for one purchase: 3 purchases of 200 show 600. Titles below carry no count
        // and appear once, however many are bought.
        foreach (var (type, value) in rewardInfo.costList) NextSlot()?.SetRewardItemSlot(type, purchaseCount * value);
        foreach (var (id, count) in rewardInfo.itemIdList) NextSlot()?.SetRewardItemSlot(new t_local_item(id), purchaseCount * count);
        foreach (var id in rewardInfo.guardianIdList) NextSlot()?.SetRewardGuardianSlot(id, purchaseCount);
        foreach (var id in rewardInfo.titleIdList) NextSlot()?.SetRewardTitleSlot((short)id);
        Finish();
    }

    /// <inheritdoc cref="InitRewardList(ShopRewardInfo, int)"/>
    public void InitRewardList(List<(Item Item, int Count)> rewardList)
    {
        Begin(Endless);
        foreach (var (item, count) in rewardList) NextSlot()?.SetRewardItemSlot(new t_local_item(item.ID), count);
        Finish();
    }

    public void InitEquipItemList(List<t_equip_item> itemList) => Fill(itemList, static (slot, item) => slot.SetRewardItemSlot(item));

    public void InitConsumeItemList(List<t_consume_item> itemList) => Fill(itemList, static (slot, item) => slot.SetRewardItemSlot(item));

    public void InitGuardianList(List<t_guardian> guardianList) =>
        Fill(guardianList, static (slot, guardian) => slot.SetRewardGuardianSlot(guardian.id, 1));

    public void InitAttendanceExp(long resourceValue) => FillOne(AutoCloseTime, slot => slot.SetRewardExpSlot(resourceValue));

    public void InitAttendanceCost(eCostType type, int resourceValue) =>
        FillOne(AutoCloseTime, slot => slot.SetRewardItemSlot(type, resourceValue));

    public void InitAttendanceItem(t_local_item item, int count) => FillOne(AutoCloseTime, slot => slot.SetRewardItemSlot(item, count));

    public void InitAttendanceTitle(short titleId) => FillOne(AutoCloseTime, slot => slot.SetRewardTitleSlot(titleId));

    public void InitAttendanceGuardian(int guardianId, int count) =>
        FillOne(AutoCloseTime, slot => slot.SetRewardGuardianSlot(guardianId, count));

    /// <summary>Shows what an item became, until the player touches it.</summary>
    public void InitConvertItem(t_local_item item, int count) => FillOne(Endless, slot => slot.SetRewardItemSlot(item, count));

    /// <summary>
    /// Gives null when the player has no guardian list or the uid is not in it, so new guardians
    /// must be in the player's record before the popup is filled.
    /// </summary>
    protected static t_guardian? FindGuardian(GuardianUid uid) => RecordHost.Player.guardianList?.Find(guardian => guardian.guardian_uid == uid);

    /// <summary>The only one of a list has room for its whole name.</summary>
    private void Fill<T>(List<T> rewards, Action<RewardItemSlot, T> show)
    {
        Begin(AutoCloseTime);
        foreach (var reward in rewards)
        {
            // The entry is tested first, because NextSlot already uses up a slot when called.
            if (reward is null || NextSlot() is not { } slot) continue;
            // Set for every slot, since slots are reused and one may still have the setting of an
            // earlier list.
            slot._showEllipsisItemName = rewards.Count != 1;
            show(slot, reward);
        }
        Finish();
    }

    /// <summary>
    /// Without a slot to fill, show is not called, but Finish still resizes the list.
    /// </summary>
    private void FillOne(float seconds, Action<RewardItemSlot> show)
    {
        Begin(seconds);
        if (NextSlot() is { } slot) show(slot);
        Finish();
    }
}
