namespace TBL.PveChallengeTower;

/// <summary>A level of the tower.</summary>
[Sheet]
public sealed partial class Level
{
    [Key] public readonly int LevelID; // the level named by the server at level start
    public readonly int Title; // text id of the level's name
    public readonly short Floor; // floor number of the level
    public readonly short RewardGroupID; // RewardGroup key of the level's reward
    [Length(6)] public readonly int[] RandomEntryID;
    [Length(6)] public readonly int[] RandomEntryRate;
    public readonly int HandicapGroupID;
}
