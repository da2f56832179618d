/*
 * Takes whole guild records, changes to them and a member's online state, but each method only
 * calls Unbuilt.Tell: the arguments go unread, and nothing is stored or refreshed here.
 */
using DB.game.guild;
using DB.game.pc.guild;

namespace Game;

// What the lobby tells of the guild.
public static partial class GuildManager
{
    public static void InitGuildInfo(GuildInfo info, eGuildUpdateType updateType) => Unbuilt.Tell();

    public static void UpdateGuildInfo(GuildInfo info, eGuildUpdateType updateType) => Unbuilt.Tell();

    public static void InitGuildTables(GuildTables tables, eGuildUpdateType updateType) => Unbuilt.Tell();

    public static void UpdateGuildTables(GuildTables tables, eGuildUpdateType updateType) => Unbuilt.Tell();

    public static void UpdateGuildMemberOnlineState(CharacterUid uid, bool isOnline) => Unbuilt.Tell();
}
