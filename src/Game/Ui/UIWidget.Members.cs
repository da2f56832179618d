namespace Game;

/// <summary>Whatever the UI manager opens and closes.</summary>
public partial class UIWidget : Component;
