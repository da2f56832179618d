namespace Game;

/// <summary>Hears the servers in the guardian race.</summary>
public partial class GuardianFestivalNetworkManager : BattleNetworkManager;
