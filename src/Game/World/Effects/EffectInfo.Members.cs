namespace Game;

/// <summary>An effect at a place of a body.</summary>
public partial class EffectInfo;
