namespace Game;

/// <summary>A row of rewards in a list.</summary>
public partial class RewardItemSlotListItem : Component
{
    public int GetRewardItemSlotCount() => Unbuilt.Answer(0);

    public void SetRewardItemSlot(int index_, t_local_item item, int count) => Unbuilt.Tell();

    public void SetRewardItemSlot(int index_, bool active_) => Unbuilt.Tell();
}
