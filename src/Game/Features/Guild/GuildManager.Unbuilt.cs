using DB.game.guild;
using DB.game.pc.guild;

namespace Game;

/// <summary>The player's guild as the servers tell it.</summary>
public static partial class GuildManager
{
    /// <summary>The mine war that the player takes part in.</summary>
    public static MineWarState MineWarInfo => InPlay.Of<MineWarState>();

    public static bool HasGuild() => Unbuilt.Answer(false);

    public static bool HasAgit() => Unbuilt.Answer(false);

    /// <summary>Goes to the guild's own territory.</summary>
    public static void RequestJoinGuildAgit() => Unbuilt.Tell();

    public sealed partial class MineWarState
    {
        public bool _isInMineWar;

        /// <summary>The player is on the attacking side.</summary>
        public bool _isInAttack;
    }

    /// <summary>Greets an elite monster of the guild.</summary>
    public static void GuildEliteAttendance(int eliteId, Action<bool>? onResult) => Unbuilt.Tell();

    /// <summary>The own character's guild records; none before the lobby sent them.</summary>
    public static GuildInfo? Info => Unbuilt.Answer<GuildInfo?>(null);

    public static void SetGuildEmblem(UI_DyeImage dyeImage, int emblemId) => Unbuilt.Tell();

    public static void InitGuildInfo(GuildInfo info, eGuildUpdateType updateType) => Unbuilt.Tell();

    public static void UpdateGuildInfo(GuildInfo info, eGuildUpdateType updateType) => Unbuilt.Tell();

    public static void InitGuildTables(GuildTables tables, eGuildUpdateType updateType) => Unbuilt.Tell();

    public static void UpdateGuildTables(GuildTables tables, eGuildUpdateType updateType) => Unbuilt.Tell();

    public static void UpdateGuildMemberOnlineState(CharacterUid uid, bool isOnline) => Unbuilt.Tell();

    public static eGuildMemberAuthority GetAuthority() => Unbuilt.Answer(eGuildMemberAuthority.None);

    /// <summary>Asks for a guild; the tables come with true.</summary>
    public static void SearchGuildByGuildUID(GuildUid guildUID, Action<bool, GuildTables?>? onResult) => Unbuilt.Tell();

    /// <summary>Something of the guild waits to be seen.</summary>
    public static bool IsGuildRedDotList => Unbuilt.Answer(false);

    /// <summary>Things of the guild that a dot points at.</summary>
    public enum GuildRedDotType
    {
        _NONE = -1,

        /// <summary>The player is new in the guild.</summary>
        _JOIN = 0,

        /// <summary>Somebody wants to join.</summary>
        _JOIN_REQUEST = 1,

        /// <summary>Guilds invite the player.</summary>
        _INVATE_REQUEST = 2,
    }

    public static void RemoveRedDot(GuildRedDotType redDot) => Unbuilt.Tell();

    /// <summary>The guild's own records; none before the lobby sent them.</summary>
    public static GuildTables? Tables => Unbuilt.Answer<GuildTables?>(null);

    /// <summary>Who wants to join the guild.</summary>
    public static List<t_guild_member>? GuildJoinRequestList => Unbuilt.Answer<List<t_guild_member>?>(null);

    /// <summary>The guilds that invite the player.</summary>
    public static List<t_guild_invited>? InvitedList => Unbuilt.Answer<List<t_guild_invited>?>(null);
}
