namespace Game;

/// <summary>Loads assets and scenes, a few at a time.</summary>
public sealed partial class ResourceManager : GlobalManager<ResourceManagerSetting>;
