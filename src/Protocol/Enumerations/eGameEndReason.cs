namespace MultiGame;

/// <summary>Why a game ended.</summary>
public enum eGameEndReason
{
    None = 0,
    WinLose = 1,
    TimeOut = 2,
    Withdraw = 3,
    EndBattleScore = 4,
}
