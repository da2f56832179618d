/*
 * Builds the tree of a battle: characters, their phases, the patterns in those and the events in
 * these. Call AddCharacterInfo first, then SetPhase, SetPattern and AddEvent, since each adds to
 * the newest entry of the level above. Calls for an unknown character do nothing.
 */
namespace BattleStatistics;

/// <summary>All that is known of a battle.</summary>
public sealed class RawXmlRoot
{
    public RawFileHeader? FileHeader;
    public RawLevelInfo? LevelInfo;
    public SerializableDictionary<int, RawCharacterInfo> Characters = new();

    public void AddCharacterInfo(RawCharacterInfo info)
    {
        // A second character with the same id throws and leaves the first in place.
        if (!Characters.TryAdd(info.Id, info)) throw new ArgumentException($"{info.Id} already exists.");
    }

    public RawCharacterInfo? GetCharacterInfo(int characterId) => Characters.GetValueOrDefault(characterId);

    public void SetPhase(int characterId, string phaseName) => GetCharacterInfo(characterId)?.Phases.Add(new RawPhaseInfo { Name = phaseName });

    /// <summary>
    /// Last throws for a known character without a phase.
    /// </summary>
    public void SetPattern(int characterId, string patternName) =>
        GetCharacterInfo(characterId)?.Phases.Last().Patterns.Add(new RawPatternInfo { Name = patternName });

    /// <summary>Who reports an event has begun a phase with a pattern.</summary>
    public void AddEvent(int characterId, RawEvent rawEvent) =>
        GetCharacterInfo(characterId)?.Phases.Last().Patterns.Last().Events.Add(rawEvent);
}
