namespace Const;

/// <summary>How a character takes a hit.</summary>
public enum DamageMotionType
{
    Unknown = -2,
    None = -1,
    Normal = 0,
    KnockBack = 1,
    KnockDown = 2,
    Stun = 3,
    AirBorne = 4,
    Dead = 5,
}
