namespace TBL.Title;

/// <summary>A title that a character can wear, and the stats it gives.</summary>
[Sheet]
public sealed partial class TitleTable
{
    [Key] public readonly short TitleID;
    public readonly int Title; // text id of the title's name
    public readonly string TitleColor; // colour of the name as the hexadecimal digits that follow "#" in a rich-text colour tag
    public readonly int TitleDescription; // message id of the title's description (list entries and the item tooltip)
    public readonly bool Suffix; // the title stands after the character's name
    [Length(3)] public readonly eStatType[] StatType; // stats that the owned title raises
    [Length(3)] public readonly float[] StatValue;
    public readonly bool IsBold; // the name is drawn in bold type
    public readonly string DecoPath;
    public readonly eTitleMaintainType MaintainType; // how long a title stays owned
    public readonly eTitlePeriodEndType PeriodEndType;
    public readonly int SustainTime;
    public readonly bool IsShowNotOwn; // the title list shows the title even while the character does not own it
}
