namespace Game;

/// <summary>Hears the servers in dungeons, raids and hunting fields.</summary>
public partial class DungeonNetworkManager : BattleNetworkManager;
