namespace Game;

/// <summary>The bus from an event kind to its listeners.</summary>
public sealed partial class EventTriggerManager : GlobalManager<EventTriggerManagerSetting>;
