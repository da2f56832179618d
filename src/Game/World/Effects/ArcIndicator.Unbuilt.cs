namespace Game;

/// <summary>A sector on the ground that warns of a skill.</summary>
public sealed partial class ArcIndicator : TimedIndicator;
