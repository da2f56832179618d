namespace Game;

/// <summary>Guardians that are away exploring.</summary>
public sealed partial class GuardianExplorationInfoManager : GlobalManager;
