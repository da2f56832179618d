namespace Game;

/// <summary>Places effects on characters.</summary>
public partial class EffectManager : Component;
