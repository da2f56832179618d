namespace Game;

/// <summary>What a list tells of a player. What is null is not shown.</summary>
public readonly record struct PlayerFacts(CharacterUid Uid, string Name, eCharacterClassType Class, int Level)
{
    public int? BattlePower { get; init; }

    public string? Guild { get; init; }

    /// <summary>The guild's emblem; 0 for none.</summary>
    public int GuildMark { get; init; }

    public bool? IsOnline { get; init; }

    public int? Rank { get; init; }
}
