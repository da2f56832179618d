namespace Game;

/// <summary>Hears the servers in the guild territory.</summary>
public partial class GuildAgitNetworkManager : BattleNetworkManager;
