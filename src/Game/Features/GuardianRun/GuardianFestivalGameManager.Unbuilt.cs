namespace Game;

/// <summary>Runs the guardian race.</summary>
public partial class GuardianFestivalGameManager : BattleGameManager;
