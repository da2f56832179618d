namespace Game;

/// <summary>A circle on the ground that warns of a skill.</summary>
public sealed partial class CircleIndicator : TimedIndicator;
