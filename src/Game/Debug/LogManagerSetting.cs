namespace Game;

/// <summary>The values that <see cref="LogManager"/> is tuned with.</summary>
public sealed partial class LogManagerSetting : ManagerSetting;
