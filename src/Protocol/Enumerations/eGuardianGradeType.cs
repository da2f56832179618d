/// <summary>Grades of guardians.</summary>
public enum eGuardianGradeType : byte
{
    None = 0,
    /// <summary>
    /// Common to Myth run from 1 to 7 without a gap, so grades can be compared as numbers.
    /// </summary>
    Common = 1,
    UnCommon = 2,
    Rare = 3,
    Hero = 4,
    Unique = 5,
    Legend = 6,
    Myth = 7,
}
