using DB.game.guild;
using TBL.GuildTable;

namespace Service;

/// <summary>How large a guild may be, and who may do what in it.</summary>
internal static class GuildRules
{
    /// <summary>Of a guild without a hall, when no row says it.</summary>
    private const int FewMembers = 10;

    /// <summary>In letters.</summary>
    public const int LongestName = 10, LongestNotice = 40;

    extension(GuildTables guild)
    {
        public int MostMembers => AgitGrade.Map_.GetValueOrDefault(guild.info.guild_agit_grade)?.GuildMemberMax ?? FewMembers;

        public bool IsFull => guild.guild_member_list.Count >= guild.MostMembers;

        public int MostDeputies => GradeOf(guild.info.guild_point)?.SubMasterMax ?? 1;

        public t_guild_member? Master => guild.guild_member_list.Find(static member => member.guild_authority == eGuildMemberAuthority.Master);

        /// <summary>Else its master does by himself what a guild needs.</summary>
        public bool IsLedByPlayer => guild.Master is { } master && !People.IsOne(master.character_uid);

        public int AveragePower => guild.guild_member_list.Count == 0 ? 0 : (int)Math.Round(guild.guild_member_list.Average(static member => member.battle_power), MidpointRounding.AwayFromZero);

        public t_guild_member? Member(CharacterUid uid) => guild.guild_member_list.Find(member => member.character_uid == uid);

        /// <summary>Neither asks somebody any more nor is asked by him.</summary>
        public void Forget(CharacterUid uid)
        {
            guild.guild_join_approval_request_list.RemoveAll(row => row.character_uid == uid);
            guild.guild_invite_list.RemoveAll(row => row.character_uid == uid);
        }

        /// <summary>Gives the guild points, which raise its grade.</summary>
        public void Earn(int points)
        {
            guild.info.guild_point += points;
            guild.info.guild_grade = GradeOf(guild.info.guild_point)?.Grade ?? 1;
        }
    }

    /// <summary>The master decides over all others, deputies over members.</summary>
    public static bool IsAbove(this eGuildMemberAuthority rank, eGuildMemberAuthority other) => rank switch
    {
        eGuildMemberAuthority.Master => other != eGuildMemberAuthority.Master,
        eGuildMemberAuthority.SubMaster => other == eGuildMemberAuthority.None,
        _ => false,
    };

    /// <summary>A number that a constant limits; without the constant there is no limit.</summary>
    public static bool HasRoom<T>(eConstValue most, List<T> rows) => most.GetConstValue() is var limit && (limit <= 0 || rows.Count < limit);

    /// <summary>What is older than so many hours is over; without the constant nothing is.</summary>
    public static DateTime OldestOf(eConstValue hours, DateTime now) => hours.GetConstFloatValue() is > 0 and var limit ? now.AddHours(-limit) : DateTime.MinValue;

    private static GuildGrade? GradeOf(int points) =>
        Array.Find(GuildGrade.Array_, row => row.GuildPointMin <= points && points <= row.GuildPointMax) ?? GuildGrade.Array_.MaxBy(static row => row.Grade);
}
