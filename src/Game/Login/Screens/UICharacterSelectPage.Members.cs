namespace Game;

/// <summary>Where the player chooses among the account's characters.</summary>
public partial class UICharacterSelectPage : UIScene;
