/// <summary>Where summoned characters appear.</summary>
public enum eSummonPositionType : byte
{
    /// <summary>
    /// Zero names no place, and an unset field holds it.
    /// </summary>
    None = 0,
    SummonerPosition = 1,
    SummonerSpawnPosition = 2,
    LDSummonPosition = 3,
    LDSummonPositionRandom = 4,
}
