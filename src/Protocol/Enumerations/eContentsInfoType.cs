/// <summary>What a character can have reached.</summary>
public enum eContentsInfoType : short
{
    None = 0,
    /// <summary>
    /// The values are sparse and lie on a short, so a new one must not exceed 32767.
    /// </summary>
    TutorialStep = 201,
    PvPCrimsonBattleBestRank = 1101,
    PvPCrimsonBattleBestRankRewardID = 1102,
    PvPHonorBattleBestRank = 1111,
    PvPHonorBattleBestRankRewardID = 1112,
    PvEVelmarchMaxClearFloor = 1201,
    RequestChangeRegion = 2001,
}
