/// <summary>What a skill level raises.</summary>
public enum eSkillEnchantApplyType : byte
{
    None = 0,
    AttackPower = 1,
    CriticalRate = 2,
    CriticalDamageRatio = 3,
    PhysicalPiercing = 4,
    HPDrain = 5,
    /// <summary>
    /// The values come in groups with gaps between them: 10 to 12, 16 to 18, 21 and 22, 24 and 25.
    /// </summary>
    SkillStatBuff = 10,
    SkillActiveBuff = 11,
    SkillBuffLifeTime = 12,
    AttackStatDeBuff = 16,
    AttackActiveDeBuff = 17,
    AttackDeBuffLifeTime = 18,
    /// <summary>
    /// Here the life time comes before the stat, while BuffStat, 24, comes before BuffLifeTime, 25,
    /// so no fixed offset leads from one to the other.
    /// </summary>
    HitDebuffLifeTime = 21,
    HitDebuffStat = 22,
    BuffStat = 24,
    BuffLifeTime = 25,
}
