namespace BattleStatistics;

/// <summary>Something that a character did.</summary>
public abstract class RawEvent;
