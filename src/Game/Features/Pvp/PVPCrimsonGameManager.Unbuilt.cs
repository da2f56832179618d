namespace Game;

/// <summary>Runs crimson duels.</summary>
public partial class PVPCrimsonGameManager : BattleGameManager;
