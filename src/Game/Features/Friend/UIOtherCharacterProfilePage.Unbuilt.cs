namespace Game;

/// <summary>What another player wears.</summary>
public partial class UIOtherCharacterProfilePage : UIInventoryCharPage;
