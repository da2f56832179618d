namespace Game;

/// <summary>Where a character has a number from.</summary>
public enum StatCategory
{
    Etc = 0,

    /// <summary>Levels and tables.</summary>
    Base = 1,

    /// <summary>Passive skills.</summary>
    Skill = 2,

    /// <summary>Worn equipment with its gems, options and sets.</summary>
    EquipItem = 3,
    Title = 4,
    Guardian = 5,
    Buff = 6,
}
