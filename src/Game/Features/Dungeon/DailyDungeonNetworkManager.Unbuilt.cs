namespace Game;

/// <summary>Hears the servers in daily dungeons.</summary>
public partial class DailyDungeonNetworkManager : BattleNetworkManager;
