using DB;
using DB.game.guild;
using DB.game.pc.guild;
using MultiGame;

namespace Game;

/// <summary>The player's guild, and the guilds that he and they have asked for.</summary>
public static partial class GuildManager
{
    /// <summary>In letters, whatever the hint at the name says.</summary>
    public const int GuildNameMaxLength = 10;

    private const float SecondsOfHour = 3600;

    /// <summary>The guild's own records; none before the lobby sent them.</summary>
    public static GuildTables? Tables => State.Tables;

    /// <summary>The own character's guild records; none before the lobby sent them.</summary>
    public static GuildInfo? Info => State.Info;

    /// <summary>None before they were asked for.</summary>
    public static List<RecommendGuildInfo>? RecommendGuildInfos => State.Recommended;

    public static DateTime LastUpdateRecommendTime => State.RecommendedAt;

    /// <summary>The player has not greeted an elite of the guild today.</summary>
    public static bool IsAttendance => State.IsAttendance;

    /// <summary>Who wants to join the guild.</summary>
    public static List<t_guild_member>? GuildJoinRequestList => Tables?.guild_join_approval_request_list;

    /// <summary>Whom the guild invites.</summary>
    public static List<t_guild_member>? InviteList => Tables?.guild_invite_list;

    /// <summary>The guilds that invite the player.</summary>
    public static List<t_guild_invited>? InvitedList => Info?.guild_invited_list;

    /// <summary>The guilds that the player has asked.</summary>
    public static List<t_guild_join_request>? WaitRequestAcceptList => Info?.guild_join_request_list;

    /// <summary>Seconds after which an invitation lapses.</summary>
    public static float InviteAutoCancelTime => eConstValue.GUILD_INVITE_AUTOCANCEL_TIME.GetConstFloatValue() * SecondsOfHour;

    /// <summary>Seconds after which a request lapses.</summary>
    public static float JoinRequestAutoCancelTime => eConstValue.GUILD_JOIN_REQUEST_AUTOCANCEL_TIME.GetConstFloatValue() * SecondsOfHour;

    public static int MaxWaitCount => eConstValue.GUILD_MAX_WAIT_COUNT.GetConstValue();

    private static GuildState State => InPlay.Of<GuildState>();

    public static bool HasGuild() => Tables?.info is { } guild && guild.guild_uid.Value != 0;

    public static bool HasAgit() => HasGuild() && Tables!.info.guild_agit_grade != 0;

    public static eGuildMemberAuthority GetAuthority() => GetAuthority(RecordHost.Player.character_uid);

    public static eGuildMemberAuthority GetAuthority(CharacterUid uid) => GetGuildMemberInfo(uid)?.guild_authority ?? eGuildMemberAuthority.None;

    public static bool IsGuildMaster() => GetAuthority() == eGuildMemberAuthority.Master;

    /// <summary>The master and his deputies decide who comes in.</summary>
    public static bool IsOfficer() => GetAuthority() is eGuildMemberAuthority.Master or eGuildMemberAuthority.SubMaster;

    public static t_guild_member? GetGuildMemberInfo(CharacterUid guildMemberUid)
    {
        if (Tables is { } tables)
            foreach (var member in tables.guild_member_list)
                if (member.character_uid == guildMemberUid) return member;
        return null;
    }

    public static int GetGuildMemberCount() => HasGuild() ? Tables!.guild_member_list.Count : 0;

    public static int GetGuildMemberCount(eGuildMemberAuthority authority) => HasGuild() ? Tables!.guild_member_list.Count(member => member.guild_authority == authority) : 0;

    /// <summary>The player has asked this guild, and waits for its answer.</summary>
    public static bool IsWaitRequestAcceptGuild(GuildUid guildUid) => WaitRequestAcceptList?.Exists(request => request.guild_uid == guildUid) == true;

    public static bool IsInvitedGuild(GuildUid guildUid) => InvitedList?.Exists(invitation => invitation.guild_uid == guildUid) == true;

    public static void ClearRecommendGuildList() => State.Recommended = null;

    /// <summary>Suggests these until others are asked for.</summary>
    public static void ShowRecommended(List<RecommendGuildInfo> guilds) => (State.Recommended, State.RecommendedAt) = (guilds, NetworkDevice.Now);

    /// <summary>The master, the deputies, the members; of each those who are there first, by name.</summary>
    public static void SortGuildMemberByAuthority(List<t_guild_member>? memberList) => memberList?.SortStably(static (one, other) =>
    {
        if (one.guild_authority != other.guild_authority) return RankOf(one.guild_authority) - RankOf(other.guild_authority);
        if (one.is_online != other.is_online) return one.is_online ? -1 : 1;
        return one.is_online ? string.Compare(one.character_name, other.character_name, StringComparison.CurrentCulture) : 0;
    });

    private static int RankOf(eGuildMemberAuthority authority) => authority switch
    {
        eGuildMemberAuthority.Master => 0,
        eGuildMemberAuthority.SubMaster => 1,
        _ => 2,
    };
}
