namespace Game;

/// <summary>The values that <see cref="QXLoginManager"/> is tuned with.</summary>
public sealed partial class QXLoginManagerSetting : ManagerSetting;
