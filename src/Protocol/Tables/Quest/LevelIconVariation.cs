namespace TBL.Quest;

/// <summary>Quest icons by the distance between the levels of quest and player.</summary>
[Sheet]
public sealed partial class LevelIconVariation
{
    [Key] public readonly short ID;
    /// <summary>Default icon name.</summary>
    public readonly string DefaultIcon;
    /// <summary>Level differences.</summary>
    [Length(2)] public readonly short[] LevelDifference;
    [Length(2)] public readonly string[] IconName;
}
