using DB.game;

namespace TBL.GuardianExploration;

public sealed partial class ExplorationInfo
{
    /// <summary>The longer a guardian has been looked after, the sooner it is back.</summary>
    /// <param name="guardian">None for how long it takes at most.</param>
    public TimeSpan TimeFor(t_guardian? guardian)
    {
        var saved = guardian is not null && BaseValue.Array_ is [var rules, ..]
            ? rules.PerLevelReduceTime * (guardian.level - 1) + rules.PerEnchantReduceTime * guardian.EnchantLevel
            : 0;
        return TimeSpan.FromSeconds(Math.Max(0, CompleteTime - saved));
    }

    /// <summary>What a guardian of a grade brings back; -1 for nothing.</summary>
    public int DropFor(eGuardianGradeType grade) => grade switch
    {
        eGuardianGradeType.Common => CompleteDropIDCommon,
        eGuardianGradeType.UnCommon => CompleteDropIDUnCommon,
        eGuardianGradeType.Rare => CompleteDropIDRare,
        eGuardianGradeType.Hero => CompleteDropIDHero,
        eGuardianGradeType.Unique => CompleteDropIDUnique,
        eGuardianGradeType.Legend => CompleteDropIDLegend,
        eGuardianGradeType.Myth => CompleteDropIDMyth,
        _ => -1,
    };

    /// <summary>Whether a guardian finds what others overlook.</summary>
    public bool EarnsSpecial(t_guardian guardian) =>
        SpecialDropUse && guardian.grade >= GradeCondition && guardian.level >= LevelCondition && guardian.EnchantLevel >= EnchantCondition;
}
