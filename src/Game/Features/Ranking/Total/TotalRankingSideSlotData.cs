namespace Game;

/// <summary>Somebody in a ranking of all.</summary>
/// <param name="grade">The score.</param>
public readonly record struct TotalRankingSideSlotData(
    CharacterUid charUID, GuildUid guildUID, int curRank, int prevRank, int grade, string name, string guildName, int guildMark, eCharacterClassType classType, int level);
