namespace Game;

/// <summary>Runs daily dungeons.</summary>
public partial class DailyDungeonGameManager : BattleGameManager;
