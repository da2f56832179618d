namespace TBL.Costume;

/// <summary>A style level, counted from 0 without gaps.</summary>
[Sheet]
public sealed partial class StyleLevelInfo
{
    [Key] public readonly short StyleLevel;
    /// <summary>Group (tab) of the level on the style screen.</summary>
    public readonly short StyleGroup;
    /// <summary>Text id of the group's tab name.</summary>
    public readonly int GroupName;
    /// <summary>Style points needed to rise to this level.</summary>
    public readonly int MinExp;
    public readonly int MaxExp;
    public readonly int NeedExp;
    /// <summary>Fixed reward given on rising to this level.</summary>
    public readonly int RewardID;
    /// <summary>Name of the level's icon sprite in the sprite atlas "AT_OutGame_Common".</summary>
    public readonly string IconPath;
}
