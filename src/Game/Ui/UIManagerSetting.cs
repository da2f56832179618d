namespace Game;

/// <summary>The values that <see cref="UIManager"/> is tuned with.</summary>
public sealed partial class UIManagerSetting : ManagerSetting;
