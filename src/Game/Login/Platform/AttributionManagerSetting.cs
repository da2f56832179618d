namespace Game;

/// <summary>The values that <see cref="AttributionManager"/> is tuned with.</summary>
public sealed partial class AttributionManagerSetting : ManagerSetting;
