/*
 * Turns skill level rows into the numbers that fill description texts. For an active skill, Of
 * adds each gain of the level to a base value, which BaseOf looks up through the triggered skill's
 * attack, buff or debuff rows; passives have no base and show their values as they are. To compare
 * two levels, Added collects the gains of each by kind, and Gain subtracts them. Rows that are
 * missing count as 0, so a lookup that finds nothing still yields a number.
 */
using TBL.PlayerSkillLevel;
using AttackRow = TBL.Skill.Attack;
using BuffRow = TBL.Buff.BuffInfo;
using PassiveLevel = TBL.PlayerPassive.Info;

namespace Game;

/// <summary>The numbers in the descriptions of skills.</summary>
internal static class SkillValues
{
    /// <summary>What the skill itself does, and what its level adds, together.</summary>
    public static object[] Of(Info level) =>
        [.. level.SkillEnchantApplyType.Zip(level.ApplyTypeValue).Where(static gain => gain.Second != 0).Select(gain => (object)(BaseOf(level.TriggerSkillID, gain.First) + gain.Second))];

    /// <summary>
    /// Zeros are dropped and the rest move up: 5, 0, 3 gives two arguments, 5 and 3.
    /// </summary>
    public static object[] Of(PassiveLevel level) => [.. level.StatValue.Where(static value => value != 0).Select(static value => (object)value)];

    /// <summary>
    /// Only the gains, without the base value, which would cancel out in Gain anyway.
    /// </summary>
    public static Dictionary<eSkillEnchantApplyType, float> Added(Info level) => Collect(level.SkillEnchantApplyType, level.ApplyTypeValue);

    public static Dictionary<eStatType, float> Added(PassiveLevel level) => Collect(level.StatType, level.StatValue);

    /// <summary>What a level adds to the one below, in the order of its own row.</summary>
    public static object[] Gain<T>(Dictionary<T, float> level, Dictionary<T, float> below) where T : struct, Enum =>
        [.. level.Select(gain => (object)(gain.Value - below.GetValueOrDefault(gain.Key)))];

    /// <summary>Of two values of one kind the first counts.</summary>
    private static Dictionary<T, float> Collect<T>(T[] kinds, float[] values) where T : struct, Enum
    {
        // Nothing is removed from the dictionary, so it keeps the order of the row, which Gain
        // passes on.
        var added = new Dictionary<T, float>();
        // Zeros are skipped before TryAdd, so they do not block a later value of the same kind: 0
        // then 5 gives 5.
        foreach (var (kind, value) in kinds.Zip(values))
            if (!kind.Equals(default(T)) && value != 0) added.TryAdd(kind, value);
        return added;
    }

    /// <summary>
    /// An attack ratio of 1.5 with a gain of 0.2 is shown as 1.7. Kinds not listed have no base, so
    /// the gain stands alone.
    /// </summary>
    private static float BaseOf(int trigger, eSkillEnchantApplyType kind) => kind switch
    {
        eSkillEnchantApplyType.AttackPower => AttackOf(trigger)?.attackPowerRatio ?? 0,
        eSkillEnchantApplyType.SkillStatBuff => StatOf(BuffOf(trigger, eBuffType.StatBuff)),
        eSkillEnchantApplyType.SkillActiveBuff => BuffOf(trigger, eBuffType.ActiveBuff)?.ActiveBuffValue ?? 0,
        eSkillEnchantApplyType.SkillBuffLifeTime => BuffOf(trigger, eBuffType.StatBuff, eBuffType.ActiveBuff)?.lifeTime ?? 0,
        eSkillEnchantApplyType.AttackStatDeBuff => StatOf(DebuffOf(trigger, eBuffType.StatBuff)),
        eSkillEnchantApplyType.AttackActiveDeBuff => DebuffOf(trigger, eBuffType.ActiveBuff)?.ActiveBuffValue ?? 0,
        eSkillEnchantApplyType.AttackDeBuffLifeTime => DebuffOf(trigger, eBuffType.StatBuff, eBuffType.ActiveBuff)?.lifeTime ?? 0,
        _ => 0,
    };

    /// <summary>An attack of a group speaks for its first one.</summary>
    private static AttackRow? AttackOf(int trigger) => AttackRow.Map_.GetValueOrDefault(trigger) is not { Attack_GroupID: > 0 and var group } attack
        ? AttackRow.Map_.GetValueOrDefault(trigger)
        : Array.Find(AttackRow.Array_, row => row.Attack_GroupID == group) ?? attack;

    private static BuffRow? BuffOf(int trigger, params ReadOnlySpan<eBuffType> kinds) =>
        TBL.Skill.SkillInfo.Map_.TryGetValue(trigger, out var skill) ? FirstOf(skill.BuffGroupID, kinds) : null;

    /// <summary>
    /// Goes through AttackOf, so a grouped attack takes the debuffs of the first attack in its
    /// group.
    /// </summary>
    private static BuffRow? DebuffOf(int trigger, params ReadOnlySpan<eBuffType> kinds) =>
        AttackOf(trigger) is { } attack ? FirstOf(attack.hitDebuffGroupID, kinds) : null;

    /// <summary>
    /// The order of the table decides, not the order of the kinds. A group of 0 or less means no
    /// buffs and matches no row.
    /// </summary>
    private static BuffRow? FirstOf(int group, ReadOnlySpan<eBuffType> kinds)
    {
        foreach (var row in BuffRow.Array_)
            if (group > 0 && row.GroupID == group && kinds.Contains(row.BuffType)) return row;
        return null;
    }

    /// <summary>
    /// Only the first stat value counts; no buff or an empty array gives 0.
    /// </summary>
    private static float StatOf(BuffRow? buff) => buff is { StatValue: [var first, ..] } ? first : 0;
}
