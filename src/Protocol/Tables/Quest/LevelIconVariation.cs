namespace TBL.Quest;

/// <summary>Quest icons by the distance between the levels of quest and player.</summary>
[Sheet]
public sealed partial class LevelIconVariation
{
    [Key] public readonly short ID;
    public readonly string DefaultIcon; // default icon name
    [Length(2)] public readonly short[] LevelDifference; // level differences
    [Length(2)] public readonly string[] IconName;
}
