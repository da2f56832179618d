namespace MultiGame;

/// <summary>A reward to be shown after a battle.</summary>
[Wire]
public partial struct PvPGameEndRewardNotify
{
    public ePvPRewardType RewardType;

    /// <summary>A row of the point rewards or of the rewards for first ranks.</summary>
    public int ID;
}
