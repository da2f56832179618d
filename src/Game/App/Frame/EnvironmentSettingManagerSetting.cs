namespace Game;

/// <summary>The values that <see cref="EnvironmentSettingManager"/> is tuned with.</summary>
public sealed partial class EnvironmentSettingManagerSetting : ManagerSetting;
