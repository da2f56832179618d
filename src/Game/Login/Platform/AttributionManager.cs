namespace Game;

/// <summary>Tells a phone's store where players came from; a desktop has none.</summary>
public sealed partial class AttributionManager : GlobalManager<AttributionManagerSetting>;
