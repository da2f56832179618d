namespace Game;

/// <summary>The numbers that rise from characters.</summary>
public partial class TextEffectManagerWidget : UIHUD;
