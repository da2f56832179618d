namespace Game;

/// <summary>Runs the guild territory.</summary>
public partial class GuildAgitGameManager : BattleGameManager;
