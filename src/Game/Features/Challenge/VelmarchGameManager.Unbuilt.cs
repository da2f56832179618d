namespace Game;

/// <summary>Runs Velmarch.</summary>
public partial class VelmarchGameManager : BattleGameManager;
