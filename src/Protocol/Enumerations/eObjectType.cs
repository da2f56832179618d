namespace MultiGame;

/// <summary>The kinds of objects in a channel.</summary>
public enum eObjectType
{
    NONE = -1,
    MONSTER = 0,
    PLAYER = 1,
    NPC = 2,
    PROP = 3,
    TRIGGER = 4,
    EFFECT = 5,
    SFX = 6,
    AIRPLANE = 7,
    SUMMON = 8,
    GUILD_ELITE = 9,
    MERCENARY = 10,
    GUARDIAN_RUNNER = 11,
}
