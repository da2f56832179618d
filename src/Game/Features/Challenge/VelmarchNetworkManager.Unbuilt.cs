namespace Game;

/// <summary>Hears the servers in Velmarch.</summary>
public partial class VelmarchNetworkManager : BattleNetworkManager;
