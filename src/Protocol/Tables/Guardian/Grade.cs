namespace TBL.Guardian;

/// <summary>Looks and limits of a guardian grade.</summary>
[Sheet]
public sealed partial class Grade
{
    [Key] public readonly eGuardianGradeType GuardianGrade;
    public readonly short QualityMin;
    public readonly short QualityMax;
    public readonly string ColorResourcePath; // sprite of the icon background of the grade's guardians
    public readonly string NameFontColor; // name colour as six hexadecimal digits RRGGBB, without a leading "#"
    public readonly string FrameColorResourcePath; // sprite of the icon frame
    public readonly int ListTitleDesc; // text id of the grade's title in the guardian catalog and in the exploration reward conditions
    public readonly bool UIUseGradeUp; // guardians of this grade can be awakened (grade-up screen, awaken red dots)
    // An awakening into this grade by another character is announced to the player with a message popup.
    public readonly bool UIGradeUpServerNotify;
}
