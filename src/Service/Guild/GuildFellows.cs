using DB.game.guild;

namespace Service;

/// <summary>How guilds see those of their members whom nobody plays: they come and go, and grow.</summary>
internal static class GuildFellows
{
    /// <summary>Lets the members who are there see what has changed.</summary>
    public static void Renew(GameService service, GuildTables guild, DateTime now)
    {
        var changed = guild.guild_member_list.FindAll(row => service.People.Find(row.character_uid) is { } person && !IsTrue(service, row, person, now));
        if (changed.Count == 0) return;
        if (guild.guild_member_list.Exists(member => service.FindPlayer(member.character_uid) != null))
        {
            service.Do(deed =>
            {
                deed.Change(guild, eGuildUpdateType.MemberLogin);
                Write();
            });
        }
        else
        {
            // Nobody sees it, and it follows from the rest at the next start.
            Write();
        }

        void Write() => changed.ForEach(row => GuildFellows.Write(service, row, now));
    }

    /// <summary>Writes how somebody is now. Others than people without a player stay as they are.</summary>
    public static void Write(GameService service, t_guild_member row, DateTime now)
    {
        if (service.People.Find(row.character_uid) is not { } person) return;
        (row.level, row.battle_power, row.is_online) = (person.Tables.character.level, person.Tables.battlePower.value, IsAbout(service, person, now));
        row.last_online_date = row.is_online ? now : service.People.LastSeen(person.Uid, now);
    }

    private static bool IsTrue(GameService service, t_guild_member row, Character person, DateTime now) =>
        row.level == person.Tables.character.level && row.battle_power == person.Tables.battlePower.value && row.is_online == IsAbout(service, person, now);

    /// <summary>Friends are always there for each other.</summary>
    private static bool IsAbout(GameService service, Character person, DateTime now) => service.People.IsAbout(person.Uid, now)
        || service.Online.Values.Any(player => player.Selected?.Friends.friend_list.Exists(friend => friend.friend_character_uid == person.Uid) == true);
}
