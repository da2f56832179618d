namespace TBL.GuardianExploration;

/// <summary>What exploring a chapter takes and gives.</summary>
[Sheet]
public sealed partial class ExplorationInfo
{
    [Key] public readonly int ID;
    public readonly short ChapterID; // chapter of the world map whose title names the exploration
    public readonly int OpenQuestID; // quest whose completion by the character opens the exploration
    public readonly int CompleteTime; // base duration of the exploration, in seconds
    public readonly int CompleteDropIDCommon; // reward drop id for a guardian of grade Common
    public readonly int CompleteDropIDUnCommon; // reward drop id for grade UnCommon
    public readonly int CompleteDropIDRare; // reward drop id for grade Rare
    public readonly int CompleteDropIDHero; // reward drop id for grade Hero
    public readonly int CompleteDropIDUnique; // reward drop id for grade Unique
    public readonly int CompleteDropIDLegend; // reward drop id for grade Legend
    public readonly int CompleteDropIDMyth; // reward drop id for grade Myth
    public readonly bool SpecialDropUse; // the exploration has a special reward
    public readonly eGuardianGradeType GradeCondition; // lowest grade that earns the special reward
    public readonly byte EnchantCondition; // lowest enchant level that earns the special reward (0: no condition)
    public readonly byte LevelCondition; // lowest guardian level that earns the special reward (0: no condition)
    public readonly int SpecialDropID; // drop id of the special reward
}
