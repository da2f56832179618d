/*
 * Asks the server to buy or raise the guild's territory and mine, to place its elites and to greet
 * them, and leads the player into the territory. The requests work like the other guild requests:
 * the Coroutine methods go through Send, which merges the tables of the reply before it tells the
 * caller. Entering the territory is no such request and goes through GuildPortal instead.
 */
using MultiGame;
using TBL.GuildTable;

namespace Game;

// Requests that concern the guild's territory, its mine and its elites.
public static partial class GuildManager
{
    /// <summary>Buys the territory; a guild that has one gets its next grade.</summary>
    public static void GuildAgitBuy(Action<bool>? onResult) => GuildAgitBuyCoroutine(onResult).LeaveRunning();

    public static Task GuildAgitBuyCoroutine(Action<bool>? onResult) => Send(server => server.GuildAgitBuy(), reply => Merge(reply.out_guild_tables), onResult);

    public static void GuildEliteAgitChangePosition(List<GuildElitePositionInfo> positionList, Action<bool>? onResult) =>
        GuildEliteAgitChangePositionCoroutine(positionList, onResult).LeaveRunning();

    public static Task GuildEliteAgitChangePositionCoroutine(List<GuildElitePositionInfo> positionList, Action<bool>? onResult) =>
        Send(server => server.GuildAgitEliteChangePosition(positionList), reply => Merge(reply.out_guildTables), onResult);

    public static void GuildEliteMineChangePosition(bool isAttackElite, List<GuildElitePositionInfo> positionList, Action<bool>? onResult) =>
        GuildEliteMineChangePositionCoroutine(isAttackElite, positionList, onResult).LeaveRunning();

    /// <summary>
    /// Attackers and defenders of the mine are placed by separate server calls with reply types of
    /// their own, so the choice is made between two whole Sends. With isAttackElite false, the list
    /// goes to the defence.
    /// </summary>
    public static Task GuildEliteMineChangePositionCoroutine(bool isAttackElite, List<GuildElitePositionInfo> positionList, Action<bool>? onResult) => isAttackElite
        ? Send(server => server.GuildMineAttackEliteChangePosition(positionList), reply => Merge(reply.out_guildTables), onResult)
        : Send(server => server.GuildMineDefenseEliteChangePosition(positionList), reply => Merge(reply.out_guildTables), onResult);

    /// <summary>Greets an elite monster of the guild.</summary>
    public static void GuildEliteAttendance(int eliteId, Action<bool>? onResult) => GuildEliteAttendanceCoroutine(eliteId, onResult).LeaveRunning();

    /// <summary>
    /// Nothing of this reply is merged, so the guild tables stay as they were; the caller only
    /// learns whether the greeting was granted.
    /// </summary>
    public static Task GuildEliteAttendanceCoroutine(int eliteId, Action<bool>? onResult) => Send(server => server.GuildAgitEliteAttendance(eliteId), null, onResult);

    /// <summary>Opens the mine; a guild that has one gets its next grade.</summary>
    public static void GuildMineOpen(Action<bool>? onResult) => GuildMineOpenCoroutine(onResult).LeaveRunning();

    public static Task GuildMineOpenCoroutine(Action<bool>? onResult) => Send(server => server.GuildMineOpen(), reply => Merge(reply.out_guild_tables), onResult);

    /// <summary>Goes to the guild's own territory.</summary>
    public static void RequestJoinGuildAgit()
    {
        // Takes the first zone of the territory's type and does nothing if the table has none. It
        // calls GotoGuildZone directly, so the checks and popups of RequestJoinGuild don't come up
        // on this way.
        if (Array.Find(GuildZone.Array_, static zone => zone.ZoneType == eGuildZoneType.Agit) is { } territory) GuildPortal.GotoGuildZone(territory.ID, 0);
    }
}
