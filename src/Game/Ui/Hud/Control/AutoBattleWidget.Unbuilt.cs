namespace Game;

/// <summary>Lets the character fight by itself.</summary>
public partial class AutoBattleWidget : Component;
