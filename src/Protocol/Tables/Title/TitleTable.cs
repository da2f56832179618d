namespace TBL.Title;

/// <summary>A title that a character can wear, and the stats it gives.</summary>
[Sheet]
public sealed partial class TitleTable
{
    [Key] public readonly short TitleID;
    /// <summary>Text id of the title's name.</summary>
    public readonly int Title;
    /// <summary>Colour of the name as the hexadecimal digits that follow "#" in a rich-text colour tag.</summary>
    public readonly string TitleColor;
    /// <summary>Message id of the title's description (list entries and the item tooltip).</summary>
    public readonly int TitleDescription;
    /// <summary>The title stands after the character's name.</summary>
    public readonly bool Suffix;
    /// <summary>Stats that the owned title raises.</summary>
    [Length(3)] public readonly eStatType[] StatType;
    [Length(3)] public readonly float[] StatValue;
    /// <summary>The name is drawn in bold type.</summary>
    public readonly bool IsBold;
    public readonly string DecoPath;
    /// <summary>How long a title stays owned.</summary>
    public readonly eTitleMaintainType MaintainType;
    public readonly eTitlePeriodEndType PeriodEndType;
    public readonly int SustainTime;
    /// <summary>The title list shows the title even while the character does not own it.</summary>
    public readonly bool IsShowNotOwn;
}
