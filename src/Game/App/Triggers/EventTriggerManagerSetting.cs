namespace Game;

/// <summary>The values that <see cref="EventTriggerManager"/> is tuned with.</summary>
public sealed partial class EventTriggerManagerSetting : ManagerSetting;
