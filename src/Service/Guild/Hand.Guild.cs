using DB.game.guild;
using TBL.GuildTable;

namespace Service;

internal sealed partial class Hand
{
    /// <summary>
    /// What a member does for the guild: it earns points and lampstone, so often a day. Whoever carries out a dungeon's end and the like calls
    /// this there.
    /// </summary>
    public void ServeGuild(eGuildActivitiesType what)
    {
        if (GuildActivities.Map_.GetValueOrDefault(what) is not { } row || FindGuild() is not { } guild) return;
        deed.Change(guild, eGuildUpdateType.MemberActivities, Uid);
        var (member, place) = (guild.Member(Uid)!, (int)what);
        ref var done = ref member.guild_one_day_activitie_list[place];
        if (member.activitie_update_date_list[place].Date != deed.Now.Date) done = 0;
        if (done >= row.OneDayLimitCount) return;
        done++;
        member.activitie_update_date_list[place] = guild.info.guild_last_date = deed.Now;
        member.character_contribution += row.MemberContribution;
        member.character_mineral += row.MemberContribution;
        guild.info.guild_activity_state = eGuildActivityState.ACTIVE;
        guild.Earn(row.GuildPoint);
    }

    /// <summary>Whose dungeon one has cleared learns from it, for the guild.</summary>
    public void TeachElite(int dungeon, short difficulty)
    {
        if (FindGuild() is not { } guild || Array.Find(EliteInfo.Array_, row => row.DungeonID == dungeon) is not { } elite) return;
        deed.Change(guild, eGuildUpdateType.EliteGradeUp, Uid);
        GuildElites.Teach(guild, elite, difficulty > 0 ? elite.HardDungeonClearGetExp : elite.NormalDungeonClearGetExp);
    }

    /// <summary>Begins to play: the guild sees it, and what nobody has answered in time is over. All records follow.</summary>
    public void ComeToGuild()
    {
        EndOldRequests();
        ShowInGuild(eGuildUpdateType.MemberLogin);
        ServeGuild(eGuildActivitiesType.GuildAttendance);
        if (FindGuild() is { } guild) deed.Change(guild, eGuildUpdateType.MemberLogin, Uid).InAnswer();
        GuildChanges.InAnswer();
        RenewGuildShop();
    }

    /// <summary>Lets the guild see what became of its member.</summary>
    public void ShowInGuild(eGuildUpdateType what)
    {
        if (FindGuild() is not { } guild) return;
        deed.Change(guild, what, Uid);
        var member = guild.Member(Uid)!;
        (member.level, member.battle_power, member.character_name) = (character.Tables.character.level, character.Tables.battlePower.value, character.Name);
        member.is_online = what != eGuildUpdateType.MemberLogOut;
        member.last_online_date = deed.Now;
    }

    /// <summary>The guild that the character belongs to.</summary>
    private GuildTables? FindGuild() =>
        deed.Service.Guilds.Find(character.Guild.guild_info.guild_uid.Value) is { } guild && guild.Member(Uid) != null ? guild : null;

    private void EndOldRequests()
    {
        var (asked, invited) = (GuildRules.OldestOf(eConstValue.GUILD_JOIN_REQUEST_AUTOCANCEL_TIME, deed.Now), GuildRules.OldestOf(eConstValue.GUILD_INVITE_AUTOCANCEL_TIME, deed.Now));
        foreach (var request in character.Guild.guild_join_request_list.FindAll(request => request.guild_join_request_date < asked))
            GuildAffairs.Forget(deed, character, request.guild_uid, eGuildUpdateType.JoinCancel);
        foreach (var invitation in character.Guild.guild_invited_list.FindAll(invitation => invitation.guild_accept_date < invited))
            GuildAffairs.Forget(deed, character, invitation.guild_uid, eGuildUpdateType.InviteCancel);
    }
}
