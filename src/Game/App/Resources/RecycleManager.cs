namespace Game;

/// <summary>Hands out pooled copies of templates and takes them back.</summary>
public sealed partial class RecycleManager : GlobalManager<RecycleManagerSetting>;
