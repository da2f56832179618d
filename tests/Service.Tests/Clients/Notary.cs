/*
 * Sets the rows for founding a guild, its emblem, its grades, its attendance and its shop.
 * SmallWorld.Write calls SetRows before it writes the tables, and the constants are the same
 * numbers for tests to check.
 */
using TBL.GuildShop;
using TBL.GuildTable;
using TableRows = Protocol.Tests.Tables.Rows;

namespace Service.Tests;

/// <summary>Rows by which guilds are founded, grow and buy.</summary>
internal static class Notary
{
    /// <summary>
    /// The 30 minerals of a new member pay for one candle at 20 and leave 10, enough for two
    /// refreshes at 5.
    /// </summary>
    public const int Price = 40, Emblem = 65537, MostMembers = 3, Lampstone = 30, Candle = SmallWorld.Ring, CandlePrice = 20, Change = 5;

    public static void SetRows()
    {
        TableRows.Set<BasicInfo>($"Index=1 FoundingCostType=Gold FoundingCostValue={Price} InitialMemberMineral={Lampstone}");
        TableRows.Set<EmblemPattern>("MarkID=1");
        TableRows.Set<PatternColor>("ColorID=1");
        TableRows.Set<GuildGrade>("Grade=1 SubMasterMax=1 GuildPointMax=9", "Grade=2 SubMasterMax=2 GuildPointMin=10 GuildPointMax=99");
        TableRows.Set<AgitGrade>($"Grade=0 GuildMemberMax={MostMembers}");
        // One attendance gives 6 points and two give 12, past the 10 at which grade 2 begins.
        TableRows.Set<GuildActivities>("ActivitiesType=GuildAttendance GuildPoint=6 MemberContribution=2 OneDayLimitCount=1");
        TableRows.Set<GuildShopInfo>($"SellItemValue=2 DailyRefreshCount=1 RefreshUsePersonalMineralValue={Change}");
        TableRows.Set<GuildShopItemGrade>("Grade=1 Prob=1");
        TableRows.Set<GuildShopItem>($"ID={Candle} Grade=1 SellCount=1 UsePersonalMineralValue={CandlePrice} Prob=1");
    }
}
