namespace MultiGame;

/// <summary>Who is whose enemy in a scene.</summary>
public enum Sides
{
    /// <summary>Nobody has said; all are friends.</summary>
    Unknown,

    /// <summary>Monsters are enemies, and strangers where players may fight each other.</summary>
    InTheOpen,

    /// <summary>As the kind of the guild's ground says.</summary>
    OfGuildZone,

    /// <summary>Players stand together against monsters.</summary>
    AgainstMonsters,

    ByTeam,

    AllAgainstAll,

    Peace,
}
