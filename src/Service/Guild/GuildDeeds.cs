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
        var guild = Need(hand.Deed.Service.Guilds.Find(hand.Guild.guild_info.guild_uid.Value));
        var authority = Need(guild.Member(hand.Uid)).guild_authority;
        Need(rank == eGuildMemberAuthority.None || authority != eGuildMemberAuthority.None && authority <= rank, eSERVER_ERROR.GUILD_MEMBER_CHANGE_AUTHORITY_FAILURE_1_1);
        return hand.Deed.Change(guild, what, hand.Uid);
    }

    /// <summary>
    /// Any guild, to change it. Members hear of the changes, new ones of all; who is one no longer hears that he has none.
    /// </summary>
    /// <param name="asker">The one whose answer may carry the changes.</param>
    public static TouchedSet<GuildTables> Change(this Deed deed, GuildTables guild, eGuildUpdateType what, CharacterUid asker = default) =>
        deed.Touch(Part.Guild, guild.info.guild_uid.Value, () =>
        {
            var before = guild.guild_member_list.ConvertAll(static member => member.character_uid);
            var touched = new TouchedSet<GuildTables>(guild, changes => deed.ListenerOf(asker)?.Lobby.UpdateGuildTables(what, changes), () => Complete(guild));
            deed.Then(() =>
            {
                if (!touched.HasChanged) return;
                foreach (var uid in before.Union(guild.guild_member_list.Select(static member => member.character_uid)))
                {
                    if (uid == asker || deed.ListenerOf(uid) is not { Lobby: var lobby }) continue;
                    if (guild.Member(uid) == null) lobby.SetGuildTables(what, GuildTables.Create().SentWhole());
                    else if (before.Contains(uid)) lobby.UpdateGuildTables(what, touched.Changes);
                    else lobby.SetGuildTables(what, guild.SentWhole());
                }
            });
            return touched;
        });

    /// <summary>Fills in what follows from the rest.</summary>
    public static void Complete(GuildTables guild)
    {
        guild.SetKey(guild.info.guild_uid);
        guild.info.guild_member_count = (short)guild.guild_member_list.Count;
    }
}
