namespace Shared;

/// <summary>How a game ended.</summary>
public enum eGameResult
{
    GameResult_Lose = 0,
    GameResult_Win = 1,
    GameResult_Draw = 2,
}
