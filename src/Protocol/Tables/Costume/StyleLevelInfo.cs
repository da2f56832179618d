namespace TBL.Costume;

/// <summary>A style level, counted from 0 without gaps.</summary>
[Sheet]
public sealed partial class StyleLevelInfo
{
    [Key] public readonly short StyleLevel;
    public readonly short StyleGroup; // group (tab) of the level on the style screen
    public readonly int GroupName; // text id of the group's tab name
    public readonly int MinExp; // style points needed to rise to this level
    public readonly int MaxExp;
    public readonly int NeedExp;
    public readonly int RewardID; // fixed reward given on rising to this level
    public readonly string IconPath; // name of the level's icon sprite in the sprite atlas "AT_OutGame_Common"
}
