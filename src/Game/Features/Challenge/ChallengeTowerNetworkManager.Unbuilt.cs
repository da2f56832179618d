namespace Game;

/// <summary>Hears the servers in the challenge tower.</summary>
public partial class ChallengeTowerNetworkManager : BattleNetworkManager;
