namespace TBL.GuardianExploration;

/// <summary>What exploring a chapter takes and gives.</summary>
[Sheet]
public sealed partial class ExplorationInfo
{
    [Key] public readonly int ID;
    /// <summary>Chapter of the world map whose title names the exploration.</summary>
    public readonly short ChapterID;
    /// <summary>Quest whose completion by the character opens the exploration.</summary>
    public readonly int OpenQuestID;
    /// <summary>Base duration of the exploration, in seconds.</summary>
    public readonly int CompleteTime;
    /// <summary>Reward drop id for a guardian of grade Common.</summary>
    public readonly int CompleteDropIDCommon;
    /// <summary>Reward drop id for grade UnCommon.</summary>
    public readonly int CompleteDropIDUnCommon;
    /// <summary>Reward drop id for grade Rare.</summary>
    public readonly int CompleteDropIDRare;
    /// <summary>Reward drop id for grade Hero.</summary>
    public readonly int CompleteDropIDHero;
    /// <summary>Reward drop id for grade Unique.</summary>
    public readonly int CompleteDropIDUnique;
    /// <summary>Reward drop id for grade Legend.</summary>
    public readonly int CompleteDropIDLegend;
    /// <summary>Reward drop id for grade Myth.</summary>
    public readonly int CompleteDropIDMyth;
    /// <summary>The exploration has a special reward.</summary>
    public readonly bool SpecialDropUse;
    /// <summary>Lowest grade that earns the special reward.</summary>
    public readonly eGuardianGradeType GradeCondition;
    /// <summary>Lowest enchant level that earns the special reward (0: no condition).</summary>
    public readonly byte EnchantCondition;
    /// <summary>Lowest guardian level that earns the special reward (0: no condition).</summary>
    public readonly byte LevelCondition;
    /// <summary>Drop id of the special reward.</summary>
    public readonly int SpecialDropID;
}
