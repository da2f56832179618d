namespace Shared;

/// <summary>What healed a character.</summary>
public enum eHealType : byte
{
    None = 0,
    AutoRecovery = 1,
    Potion = 2,
    ActiveBufff = 3,
    LevelDesign = 4,
    HpDrain = 5,
}
