namespace TBL.EventReward;

/// <summary>A reward for the first purchase.</summary>
[Sheet]
public sealed partial class FirstCharging
{
    [Key] public readonly int FirstChargingID;
    /// <summary>The reward granted, a FixedReward id.</summary>
    public readonly int RewardID;
}
