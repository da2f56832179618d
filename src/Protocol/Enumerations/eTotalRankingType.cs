/// <summary>The daily rankings of characters.</summary>
public enum eTotalRankingType : short
{
    PvPKillCount = 1,
    BattlePower = 2,
    ItemLevel = 3,
    BossKillCount = 4,
}
