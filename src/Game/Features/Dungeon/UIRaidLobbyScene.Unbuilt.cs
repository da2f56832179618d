namespace Game;

/// <summary>The room in which a party gathers for a raid.</summary>
public partial class UIRaidLobbyScene : UIScene;
