namespace TBL.Costume;

/// <summary>A style level, counted from 0 without gaps.</summary>
[Sheet]
public sealed partial class StyleLevelInfo
{
    [Key] public readonly short StyleLevel;
    public readonly short StyleGroup;
    public readonly int GroupName;
    public readonly int MinExp;
    public readonly int MaxExp;
    public readonly int NeedExp;
    public readonly int RewardID;
    public readonly string IconPath;
}
