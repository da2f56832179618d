namespace Game;

/// <summary>Names of what players do, for the developer log.</summary>
public sealed partial class AnalyticsManager : GlobalManager<GameManagerSetting>;
