namespace Game;

/// <summary>Up to which grade a search finds items.</summary>
public enum GradeFilterType
{
    UnderNormalGrade = 0,
    UnderLuxuryGrade = 1,
    UnderRareGrade = 2,
    UnderHeroGrade = 3,
    UnderUniqueGrade = 4,
    UnderLegendGrade = 5,
    UnderMythGrade = 6,
    AllGrade = 7,
}
