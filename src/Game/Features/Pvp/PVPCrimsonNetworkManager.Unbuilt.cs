namespace Game;

/// <summary>Hears the servers in crimson duels.</summary>
public partial class PVPCrimsonNetworkManager : BattleNetworkManager;
