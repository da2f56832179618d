namespace Game;

/// <summary>The player's options and the power saver.</summary>
public sealed partial class EnvironmentSettingManager : GlobalManager<EnvironmentSettingManagerSetting>;
