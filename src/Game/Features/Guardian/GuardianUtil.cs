using DB.game;

namespace Game;

/// <summary>Rules of guardians that screens need.</summary>
public static partial class GuardianUtil
{
    /// <summary>How grandly a guardian is presented as a reward.</summary>
    public static GuardianRewardDirectingEffectType GuardianGetRewardEffectStep(t_guardian? guardian) => (int)(guardian?.grade ?? 0) switch
    {
        0 when guardian is null => GuardianRewardDirectingEffectType.Normal,
        1 or 2 => GuardianRewardDirectingEffectType.Normal,
        3 => GuardianRewardDirectingEffectType.Rare,
        4 => GuardianRewardDirectingEffectType.Hero,
        6 => GuardianRewardDirectingEffectType.Legend,
        _ => GuardianRewardDirectingEffectType.Unique,
    };
}
