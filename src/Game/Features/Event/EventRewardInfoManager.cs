namespace Game;

/// <summary>The events that the servers run, and their rewards.</summary>
public sealed partial class EventRewardInfoManager : GlobalManager;
