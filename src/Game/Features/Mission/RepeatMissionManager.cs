namespace Game;

/// <summary>Missions that come again.</summary>
public sealed partial class RepeatMissionManager : GlobalManager;
