namespace TBL.PvpCrimsonBattle;

/// <summary>Rewards for battle points, in ascending order.</summary>
[Sheet(typeof(PvpHonorBattle.PointReward))]
public sealed partial class PointReward;
