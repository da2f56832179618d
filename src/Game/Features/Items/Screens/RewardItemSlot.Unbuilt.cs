using DB.game;

namespace Game;

/// <summary>One thing that the player was given.</summary>
public partial class RewardItemSlot : Component
{
    /// <summary>Shortens a name that does not fit.</summary>
    public bool _showEllipsisItemName;

    /// <summary>Shows the count in large numbers.</summary>
    public bool IsBigSizeItemCount { get; set; }

    public void SetRewardGuardianSlot(int guardianId, int count) => Unbuilt.Tell();

    public void SetRewardItemSlot(eCostType type, int resourceValue) => Unbuilt.Tell();

    public void SetRewardItemSlot(t_equip_item item) => Unbuilt.Tell();

    public void SetRewardItemSlot(t_costume_equip_item item) => Unbuilt.Tell();

    public void SetRewardItemSlot(t_consume_item item) => Unbuilt.Tell();

    public void SetRewardItemSlot(t_local_item item, int count) => Unbuilt.Tell();

    public void SetRewardTitleSlot(short titleId) => Unbuilt.Tell();

    public void SetRewardExpSlot(long resourceValue) => Unbuilt.Tell();
}
