namespace Game;

/// <summary>Hears the servers in honor battles.</summary>
public partial class PVPHonorNetworkManager : BattleNetworkManager;
