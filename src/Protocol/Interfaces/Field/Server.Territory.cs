/*
 * Guild operations of a channel. Buying the territory, opening the mine and placing elites return
 * the guild's tables beside the error code, so the caller gets the resulting state in the answer;
 * attendance and the guild shop return the code alone.
 */
using DB.game.guild;
using Shared;

namespace MultiGame;

/// <summary>The territory, the mine and the shop of a guild.</summary>
partial interface Server
{
    eSERVER_ERROR GuildAgitBuy(out GuildTables out_guild_tables);
    eSERVER_ERROR GuildAgitEliteChangePosition(List<GuildElitePositionInfo> elitePositionInfoList, out GuildTables out_guildTables);
    eSERVER_ERROR GuildAgitEliteAttendance(int eliteId);
    eSERVER_ERROR GuildMineOpen(out GuildTables out_guild_tables);
    /// <summary>
    /// Attack and defence placements of the mine are set by separate calls, each with its own list.
    /// </summary>
    eSERVER_ERROR GuildMineAttackEliteChangePosition(List<GuildElitePositionInfo> elitePositionInfoList, out GuildTables out_guildTables);
    eSERVER_ERROR GuildMineDefenseEliteChangePosition(List<GuildElitePositionInfo> elitePositionInfoList, out GuildTables out_guildTables);
    eSERVER_ERROR ItemGuildShopBuyItem(int shopProductID);
    eSERVER_ERROR ItemGuildShopOpenSlot(int innerIndex);
    eSERVER_ERROR ItemGuildShopRefresh();
    eSERVER_ERROR ItemGuildShopFreeRefresh();
}
