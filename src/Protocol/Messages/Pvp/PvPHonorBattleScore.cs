namespace MultiGame;

/// <summary>Points that a player was given for a kill.</summary>
[Wire]
public partial struct PvPHonorBattleScore
{
    public ePvPHonorBattleScoreType ScoreType;
    public int Score;
    public int ContinuedKillCount;
}
