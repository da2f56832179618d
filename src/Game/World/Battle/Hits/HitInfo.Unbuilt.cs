namespace Game;

/// <summary>Where and how a body was hit.</summary>
public partial class HitInfo;
