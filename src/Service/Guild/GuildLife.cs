using DB.game.guild;

namespace Service;

/// <summary>
/// What people without a player do in guilds: they answer requests and invitations after a while, a few of them ask to join a guild that a
/// player leads, and where they lead themselves they see to what the guild needs. What nobody answers ends in time.
/// </summary>
internal sealed class GuildLife(GameService service)
{
    /// <summary>So many of them come by themselves; others have to be invited.</summary>
    private const int MostVolunteers = 4;

    private static readonly TimeSpan s_thinking = TimeSpan.FromSeconds(20), s_betweenVolunteers = TimeSpan.FromMinutes(2);

    /// <summary>Who has come to which guild by himself, and when. Nobody does so twice: whom a player has sent away stays away.</summary>
    private readonly Dictionary<(GuildUid Guild, CharacterUid Who), DateTime> _volunteers = [];

    public void Step()
    {
        if (service.Online.Count == 0) return;
        foreach (var guild in service.Guilds.All.ToArray()) Routine.Try($"A step of guild {guild.info.guild_uid}", () => Step(guild, service.Now));
    }

    private void Step(GuildTables guild, DateTime now)
    {
        GuildFellows.Renew(service, guild, now);
        var isLedByPlayer = guild.IsLedByPlayer;
        if (guild.guild_join_approval_request_list.Find(row => row.create_date < GuildRules.OldestOf(eConstValue.GUILD_JOIN_REQUEST_AUTOCANCEL_TIME, now)) is { } asked)
            Forget(guild, asked, eGuildUpdateType.JoinCancel);
        else if (guild.guild_invite_list.Find(row => row.create_date < GuildRules.OldestOf(eConstValue.GUILD_INVITE_AUTOCANCEL_TIME, now)) is { } awaited)
            Forget(guild, awaited, eGuildUpdateType.InviteCancel);
        else if (!isLedByPlayer && GuildStewards.FindTask(guild) is { } task)
            service.Do(deed =>
            {
                deed.Change(guild, task.What);
                task.Do();
            });
        else if (!isLedByPlayer && guild.guild_join_approval_request_list.Find(HasWaited) is { } asking)
            Answer(guild, asking, eGuildUpdateType.JoinApproval, eGuildUpdateType.JoinReject);
        else if (guild.guild_invite_list.Find(row => People.IsOne(row.character_uid) && HasWaited(row)) is { } invited)
            Answer(guild, invited, eGuildUpdateType.InviteApproval, eGuildUpdateType.InviteReject);
        else if (isLedByPlayer && !guild.IsFull) Volunteer(guild, now);

        bool HasWaited(t_guild_member row) => now - row.create_date > s_thinking;
    }

    /// <summary>Says yes as long as there is room.</summary>
    private void Answer(GuildTables guild, t_guild_member who, eGuildUpdateType yes, eGuildUpdateType no) => service.Do(deed =>
    {
        if (service.FindPerson(who.character_uid) is { } character && !guild.IsFull && character.Guild.guild_info.guild_uid == 0)
        {
            if (guild.Master is { } master) service.People.Meet(master.character_uid, deed.Now);
            GuildAffairs.Enter(deed, deed.Change(guild, yes).Thing, character, yes);
        }
        else
        {
            Forget(deed, guild, who, no);
        }
    });

    private void Forget(GuildTables guild, t_guild_member who, eGuildUpdateType how) => service.Do(deed => Forget(deed, guild, who, how));

    private void Forget(Deed deed, GuildTables guild, t_guild_member who, eGuildUpdateType how)
    {
        if (service.FindPerson(who.character_uid) is { } character)
        {
            GuildAffairs.Forget(deed, character, guild.info.guild_uid, how);
            return;
        }
        // The character is no more.
        deed.Change(guild, how);
        guild.Forget(who.character_uid);
    }

    private void Volunteer(GuildTables guild, DateTime now)
    {
        var uid = guild.info.guild_uid;
        var known = guild.guild_member_list.Concat(guild.guild_join_approval_request_list).ToArray();
        DateTime[] came = [.. _volunteers.Where(one => one.Key.Guild == uid).Select(static one => one.Value)];
        if (came.Length >= MostVolunteers || known.Count(static row => People.IsOne(row.character_uid)) >= MostVolunteers
            || known.Select(static row => row.create_date).Concat(came).Max() > now - s_betweenVolunteers) return;
        // Somebody of about the master's level.
        var level = guild.Master!.level;
        var volunteer = service.People.All.Where(MayCome)
            .OrderBy(person => Math.Abs(person.Tables.character.level - level)).ThenBy(person => (person.Uid.Value * 7919 + uid.Value) % 1009).FirstOrDefault();
        if (volunteer == null) return;
        _volunteers[(uid, volunteer.Uid)] = now;
        service.Do(deed =>
        {
            if (guild.info.guild_join_type == eGuildJoinType.Auto) GuildAffairs.Enter(deed, deed.Change(guild, eGuildUpdateType.JoinAutoApproval).Thing, volunteer, eGuildUpdateType.JoinAutoApproval);
            else GuildAffairs.Request(deed, guild, volunteer);
        });

        bool MayCome(Character person) => person.Guild is { guild_info: { guild_quit_date: var left } badge, guild_join_request_list.Count: 0 }
            && badge.guild_uid == 0 && left == default && !_volunteers.ContainsKey((uid, person.Uid));
    }
}
