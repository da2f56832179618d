namespace TBL.GuardianExploration;

/// <summary>What exploring a chapter takes and gives.</summary>
[Sheet]
public sealed partial class ExplorationInfo
{
    [Key] public readonly int ID;
    public readonly short ChapterID;
    public readonly int OpenQuestID;
    public readonly int CompleteTime;
    public readonly int CompleteDropIDCommon;
    public readonly int CompleteDropIDUnCommon;
    public readonly int CompleteDropIDRare;
    public readonly int CompleteDropIDHero;
    public readonly int CompleteDropIDUnique;
    public readonly int CompleteDropIDLegend;
    public readonly int CompleteDropIDMyth;
    public readonly bool SpecialDropUse;
    public readonly eGuardianGradeType GradeCondition;
    public readonly byte EnchantCondition;
    public readonly byte LevelCondition;
    public readonly int SpecialDropID;
}
