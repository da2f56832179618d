using DB.game.guild;

namespace Service;

/// <summary>What a deed may do with guilds.</summary>
internal static class GuildDeeds
{
    /// <summary>The guild of the character in play, when it has at least this rank there.</summary>
    public static TouchedSet<GuildTables> MyGuild(this Deed deed, eGuildMemberAuthority rank, eGuildUpdateType what = eGuildUpdateType.Update) =>
        deed.Mine.OwnGuild(rank, what);

    /// <summary>The guild of a character. All members hear of the changes; the character itself does not when its answer carries them.</summary>
    public static TouchedSet<GuildTables> OwnGuild(this Hand hand, eGuildMemberAuthority rank, eGuildUpdateType what = eGuildUpdateType.Update)
    {
        var (deed, uid) = (hand.Deed, hand.Uid);
        var guild = Need(deed.Service.Guilds.Find(hand.Guild.guild_info.guild_uid.Value));
        var authority = Need(guild.guild_member_list.Find(member => member.character_uid == uid)).guild_authority;
        Need(rank == eGuildMemberAuthority.None || authority != eGuildMemberAuthority.None && authority <= rank);
        return deed.Touch(Part.Guild, guild.info.guild_uid.Value, () =>
        {
            var touched = new TouchedSet<GuildTables>(guild, changes => deed.Service.FindPlayer(uid)?.Lobby.UpdateGuildTables(what, changes), () => guild.SetKey(guild.info.guild_uid));
            deed.Then(() =>
            {
                foreach (var member in guild.guild_member_list.Where(member => member.character_uid != uid))
                    deed.Service.FindPlayer(member.character_uid)?.Lobby.UpdateGuildTables(what, touched.Changes);
            });
            return touched;
        });
    }
}
