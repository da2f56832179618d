/*
 * Sums a skill level's enchant values by type, for Buff to add to those of its row, and for Cast
 * as added attack power.
 */
using TBL.PlayerSkillLevel;

namespace Service;

/// <summary>What the level of a skill adds to its buffs.</summary>
internal readonly record struct BuffGain(float Stat, float Effect, float Seconds)
{
    public static BuffGain Of(Info? level) => level == null ? default : new BuffGain(
        Sum(level, eSkillEnchantApplyType.SkillStatBuff), Sum(level, eSkillEnchantApplyType.SkillActiveBuff), Sum(level, eSkillEnchantApplyType.SkillBuffLifeTime));

    /// <summary>
    /// A type that is listed twice adds both values; one that is missing gives 0.
    /// </summary>
    public static float Sum(Info level, eSkillEnchantApplyType type) =>
        level.SkillEnchantApplyType.Zip(level.ApplyTypeValue).Sum(gain => gain.First == type ? gain.Second : 0);
}
