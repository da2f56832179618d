namespace TBL.EventReward;

/// <summary>A reward for the first purchase.</summary>
[Sheet]
public sealed partial class FirstCharging
{
    [Key] public readonly int FirstChargingID;
    public readonly int RewardID; // the reward granted, a FixedReward id
}
