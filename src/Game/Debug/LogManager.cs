namespace Game;

/// <summary>Keeps the last log lines for the on-screen overlay.</summary>
public sealed partial class LogManager : GlobalManager<LogManagerSetting>;
