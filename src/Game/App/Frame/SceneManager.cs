namespace Game;

/// <summary>Changes scenes and tells who listens.</summary>
public sealed partial class SceneManager : GlobalManager<SceneManagerSetting>;
