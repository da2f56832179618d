/// <summary>The daily rankings of guilds.</summary>
public enum eTotalGuildRankingType : short
{
    Point = 1,
    BattlePower = 2,
}
