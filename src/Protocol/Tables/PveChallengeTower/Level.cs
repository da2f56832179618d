namespace TBL.PveChallengeTower;

/// <summary>A level of the tower.</summary>
[Sheet]
public sealed partial class Level
{
    [Key] public readonly int LevelID;
    public readonly int Title;
    public readonly short Floor;
    public readonly short RewardGroupID;
    [Length(6)] public readonly int[] RandomEntryID;
    [Length(6)] public readonly int[] RandomEntryRate;
    public readonly int HandicapGroupID;
}
