namespace TBL.PveChallengeTower;

/// <summary>A level of the tower.</summary>
[Sheet]
public sealed partial class Level
{
    /// <summary>The level named by the server at level start.</summary>
    [Key] public readonly int LevelID;
    /// <summary>Text id of the level's name.</summary>
    public readonly int Title;
    /// <summary>Floor number of the level.</summary>
    public readonly short Floor;
    /// <summary>RewardGroup key of the level's reward.</summary>
    public readonly short RewardGroupID;
    [Length(6)] public readonly int[] RandomEntryID;
    [Length(6)] public readonly int[] RandomEntryRate;
    public readonly int HandicapGroupID;
}
