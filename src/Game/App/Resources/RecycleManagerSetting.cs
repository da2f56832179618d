namespace Game;

/// <summary>The values that <see cref="RecycleManager"/> is tuned with.</summary>
public sealed partial class RecycleManagerSetting : ManagerSetting;
