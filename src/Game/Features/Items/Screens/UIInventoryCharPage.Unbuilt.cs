namespace Game;

/// <summary>The character and its values.</summary>
public partial class UIInventoryCharPage : UIWidget;
