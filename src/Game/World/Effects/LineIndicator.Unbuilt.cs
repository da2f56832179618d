namespace Game;

/// <summary>A line on the ground that warns of a skill.</summary>
public sealed partial class LineIndicator : TimedIndicator;
