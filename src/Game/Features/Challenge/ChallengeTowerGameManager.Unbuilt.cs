namespace Game;

/// <summary>Runs the challenge tower.</summary>
public partial class ChallengeTowerGameManager : BattleGameManager;
