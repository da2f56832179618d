namespace TBL.Title;

/// <summary>A title that a character can wear, and the stats it gives.</summary>
[Sheet]
public sealed partial class TitleTable
{
    [Key] public readonly short TitleID;
    public readonly int Title;
    public readonly string TitleColor;
    public readonly int TitleDescription;
    public readonly bool Suffix;
    [Length(3)] public readonly eStatType[] StatType;
    [Length(3)] public readonly float[] StatValue;
    public readonly bool IsBold;
    public readonly string DecoPath;
    public readonly eTitleMaintainType MaintainType;
    public readonly eTitlePeriodEndType PeriodEndType;
    public readonly int SustainTime;
    public readonly bool IsShowNotOwn;
}
