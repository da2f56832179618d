namespace Game;

/// <summary>An attack of a character.</summary>
public partial class Attack;
