/// <summary>Events that score in the honor battle.</summary>
public enum ePvPHonorBattleScoreType
{
    None = 0,
    Kill = 100,
    Assist = 101,
    NKillStreak = 102,
    Stopper = 103,
    FirstBlood = 104,
    Revenge = 105,
    Comeback = 106,
    RingOut = 107,
}
