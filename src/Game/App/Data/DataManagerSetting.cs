namespace Game;

/// <summary>The values that <see cref="DataManager"/> is tuned with.</summary>
public sealed partial class DataManagerSetting : ManagerSetting;
