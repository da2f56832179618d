namespace TBL.RewardTable;

/// <summary>What a reward is made of. Class items are those that fit whoever receives it.</summary>
public enum RewardKind : byte { Experience, StylePoints, Cost, Item, ClassItem, Title, Guardian }
