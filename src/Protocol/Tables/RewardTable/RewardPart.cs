namespace TBL.RewardTable;

/// <summary>One thing of a reward: the currency, item, title or guardian, and how much of it.</summary>
public readonly record struct RewardPart(RewardKind Kind, int Id, long Count);
