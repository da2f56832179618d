namespace Game;

/// <summary>What the movement that an animation shows means for the character.</summary>
public enum CMState
{
    None = 0,
    Idle = 1,
    Run = 2,
    Sprint = 3,
    Attack = 4,
    Skill = 5,
    Dodge = 6,
    DamageImmune = 7,
    Groggy = 8,
    Damage = 9,
    Stun = 10,
    Down = 11,
    NoControl = 12,
    AirUp = 13,
    AirDown = 14,
    KnockDown = 15,
    KnockBack = 16,
    StandUp = 17,
    Die = 18,
    Revive = 19,
    Interact = 20,
    IgnoreCollider = 21,
    PoseChange = 28,
    Appear = 30,
}
