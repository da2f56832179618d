namespace Game;

/// <summary>Offers the way back from a field to a town.</summary>
public partial class UIReturnTownPopup : UIPopup;
