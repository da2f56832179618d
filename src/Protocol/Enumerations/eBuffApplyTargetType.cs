/// <summary>On whom a buff works.</summary>
public enum eBuffApplyTargetType : byte
{
    None = 0,
    All = 1,
    Self = 2,
    Ally = 3,
    Enemy = 4,
    EnemyPC = 5,
    EnemyBoss = 6,
    LastAttacker = 7,
    LastAttackerAlly = 8,
    Leader = 9,
    Summoner = 10,
    /// <summary>
    /// The values are not flags: Self | Ally gives 3, which is Ally alone.
    /// </summary>
    SelfAlly = 11,
}
