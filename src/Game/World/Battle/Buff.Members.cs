namespace Game;

/// <summary>A buff at work.</summary>
public partial class Buff;
