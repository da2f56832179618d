namespace Game;

/// <summary>A row of rewards in a list. It does nothing for places that it does not have.</summary>
public sealed partial class RewardItemSlotListItem : Component
{
    [Authored] private RewardItemSlot[] rewardItemslotList = [];

    public int GetRewardItemSlotCount() => rewardItemslotList.Length;

    public void SetRewardItemSlot(int index_, t_local_item item, int count)
    {
        if (rewardItemslotList.ElementAtOrDefault(index_) is not { } slot) return;
        slot.Show(true);
        slot.SetRewardItemSlot(item, count);
    }

    public void SetRewardItemSlot(int index_, bool active_) => rewardItemslotList.ElementAtOrDefault(index_).Show(active_);
}
