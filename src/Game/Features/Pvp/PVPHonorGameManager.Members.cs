namespace Game;

/// <summary>Runs honor battles.</summary>
public partial class PVPHonorGameManager : BattleGameManager;
