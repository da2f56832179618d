namespace Game;

/// <summary>Uses the guardian's skill.</summary>
public partial class FuryButtonInfo : Component;
