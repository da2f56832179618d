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
}
