namespace Game;

/// <summary>Where the player chooses the class of a new character.</summary>
public partial class UICharacterCreateScene : UIScene;
