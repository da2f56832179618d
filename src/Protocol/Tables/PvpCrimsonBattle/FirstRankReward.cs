namespace TBL.PvpCrimsonBattle;

/// <summary>Rewards for a first best rank, from the best band down.</summary>
[Sheet(typeof(PvpHonorBattle.FirstRankReward))]
public sealed partial class FirstRankReward;
