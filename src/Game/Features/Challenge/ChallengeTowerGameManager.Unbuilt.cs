namespace Game;

/// <summary>Runs the challenge tower.</summary>
public partial class ChallengeTowerGameManager : BattleGameManager
{
    /// <summary>The player gives up, or the run is decided.</summary>
    public void OnGameEnd(eGameResult result) => Unbuilt.Tell();
}
