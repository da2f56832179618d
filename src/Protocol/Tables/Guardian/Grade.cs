namespace TBL.Guardian;

/// <summary>Looks and limits of a guardian grade.</summary>
[Sheet]
public sealed partial class Grade
{
    [Key] public readonly eGuardianGradeType GuardianGrade;
    public readonly short QualityMin;
    public readonly short QualityMax;
    public readonly string ColorResourcePath;
    public readonly string NameFontColor;
    public readonly string FrameColorResourcePath;
    public readonly int ListTitleDesc;
    public readonly bool UIUseGradeUp;
    public readonly bool UIGradeUpServerNotify;
}
