namespace Game;

/// <summary>The values that <see cref="GameManager"/> is tuned with.</summary>
public sealed partial class GameManagerSetting : ManagerSetting;
