namespace Game;

/// <summary>Device capabilities, graphics quality and the game's own settings.</summary>
public sealed partial class GameManager : GlobalManager<GameManagerSetting>;
