/// <summary>States in which a character has lost control.</summary>
public enum eCrowdControlType
{
    None = 0,
    Freezing = 1,
    Stun = 2,
    Knockback = 3,
    Taunt = 4,
    Chaos = 5,
    Silent = 6,
}
