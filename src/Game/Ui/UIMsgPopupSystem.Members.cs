namespace Game;

/// <summary>The popup that needs no table.</summary>
public partial class UIMsgPopupSystem : UIWidget;
