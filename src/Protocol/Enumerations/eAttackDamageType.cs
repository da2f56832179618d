/// <summary>What dealt damage.</summary>
public enum eAttackDamageType : byte
{
    /// <summary>
    /// Zero, so a field that nobody set names no source.
    /// </summary>
    None = 0,
    AttackInfo = 1,
    BuffLifeEndAttack = 2,
    MonsterDeath = 3,
    PvPRingOut = 4,
    ActiveBuffDot = 5,
}
