namespace Game;

/// <summary>What the game managers of a scene are tuned with.</summary>
public sealed partial class IngameManagerSetting : ManagerSetting;
