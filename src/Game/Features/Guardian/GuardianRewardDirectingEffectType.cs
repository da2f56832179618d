namespace Game;

/// <summary>How grandly a guardian is presented.</summary>
public enum GuardianRewardDirectingEffectType
{
    Normal = 0,
    Rare = 1,
    Hero = 2,
    Unique = 3,
    Legend = 4,
}
