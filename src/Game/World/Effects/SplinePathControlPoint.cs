namespace Game;

/// <summary>A point that a path leads through.</summary>
public sealed partial class SplinePathControlPoint : Component;
