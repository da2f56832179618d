/// <summary>Whether a battle counted for the ranking.</summary>
public enum ePvPGameRankingResult : byte
{
    Success = 0,
    Maintenance = 1,
}
