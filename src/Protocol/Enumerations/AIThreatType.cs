namespace AI;

/// <summary>What made a threat.</summary>
public enum AIThreatType
{
    All = 0,
    Damage = 1,
    Heal = 2,
    Distance = 3,
}
