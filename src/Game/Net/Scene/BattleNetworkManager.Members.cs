namespace Game;

/// <summary>Hears the servers where there is fighting.</summary>
public partial class BattleNetworkManager : BaseNetworkManager;
