namespace TBL.Guardian;

/// <summary>Looks and limits of a guardian grade.</summary>
[Sheet]
public sealed partial class Grade
{
    [Key] public readonly eGuardianGradeType GuardianGrade;
    public readonly short QualityMin;
    public readonly short QualityMax;
    /// <summary>Sprite of the icon background of the grade's guardians.</summary>
    public readonly string ColorResourcePath;
    /// <summary>Name colour as six hexadecimal digits RRGGBB, without a leading "#".</summary>
    public readonly string NameFontColor;
    /// <summary>Sprite of the icon frame.</summary>
    public readonly string FrameColorResourcePath;
    /// <summary>Text id of the grade's title in the guardian catalog and in the exploration reward conditions.</summary>
    public readonly int ListTitleDesc;
    /// <summary>Guardians of this grade can be awakened (grade-up screen, awaken red dots).</summary>
    public readonly bool UIUseGradeUp;
    // An awakening into this grade by another character is announced to the player with a message popup.
    public readonly bool UIGradeUpServerNotify;
}
