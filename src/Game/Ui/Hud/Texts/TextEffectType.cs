namespace Game;

/// <summary>The kinds of texts that rise from characters. Each has a template of its own.</summary>
public enum TextEffectType
{
    None = 0,

    /// <summary>What the own character does to others, and what others do to it.</summary>
    NormalDamage = 1,
    NormalSelfDamage = 2,
    CriticalDamage = 3,

    /// <summary>Resisted, immune, evaded.</summary>
    CrowdControlResistance = 50,
    Heal = 101,
    BuffDamage = 201,

    /// <summary>Fire, ice and lightning.</summary>
    PropertyDamage = 202,
    Buff = 301,

    /// <summary>What a guild and its member have just won in the war over the mine.</summary>
    GuildMineMineralUpdate = 401,
}
