/*
 * Lets a guild raise its hall and mine, place its elites in them and have members greet an elite
 * for a buff. Each change runs as a deed that first gets the guild through MyGuild, checks its
 * conditions with Need and then writes to the guild's tables. The three calls for positions share
 * PlaceElites and differ in the list they pick and the kind of update. A greeting is stored with
 * its time and level on the member, from which ResumeGreeting can later work out what is left of
 * the buff.
 */
using DB.game.guild;
using MultiGame;
using TBL.GuildTable;

namespace Service;

// What guilds own together. The answers carry the changes.
internal sealed partial class FieldSession
{
    /// <summary>Rents the hall, or raises it.</summary>
    public override void GuildAgitBuy(Delegate_GuildAgitBuy__out__ return_action__, Current current__) => _player.Do(deed =>
    {
        // No rank is asked for here, because the check for the master below answers with an error
        // code of its own.
        var changes = deed.MyGuild(eGuildMemberAuthority.None, eGuildUpdateType.AgitUpgrade).InAnswer();
        var (guild, info) = (changes.Thing, changes.Thing.info);
        Need(guild.Member(Me.Uid) is { guild_authority: eGuildMemberAuthority.Master }, eSERVER_ERROR.GUILD_AGIT_BUY_FAILURE_1_7);
        // Grades rise one at a time: from grade 1 the row for 2 is sought. After the last grade
        // there is no row, and the call fails.
        var next = Need(AgitGrade.Map_.GetValueOrDefault((short)(info.guild_agit_grade + 1)), eSERVER_ERROR.GUILD_AGIT_BUY_FAILURE_1_8);
        Need(info.guild_grade >= next.RequireGuildGrade, eSERVER_ERROR.GUILD_AGIT_BUY_FAILURE_2_1);
        Need(info.guild_mineral >= next.RequireGuildMineral, eSERVER_ERROR.GUILD_AGIT_BUY_FAILURE_2_3);
        deed.Once(next);
        // Two purses pay: the character bears the cost, and the guild gives the mineral. The check
        // above keeps the guild's mineral from falling below zero.
        deed.Mine.Pay(next.RequireCostType, next.RequireCostValue);
        info.guild_mineral -= next.RequireGuildMineral;
        info.guild_agit_grade = next.Grade;
        return changes;
    }, (code, changes) => return_action__(code, changes));

    /// <summary>Opens the mine, or raises it.</summary>
    public override void GuildMineOpen(Delegate_GuildMineOpen__out__ return_action__, Current current__) => _player.Do(deed =>
    {
        var changes = deed.MyGuild(eGuildMemberAuthority.None, eGuildUpdateType.MineUpgrade).InAnswer();
        var (guild, info) = (changes.Thing, changes.Thing.info);
        Need(guild.Member(Me.Uid) is { guild_authority: eGuildMemberAuthority.Master }, eSERVER_ERROR.GUILD_AGIT_BUY_FAILURE_1_7);
        var next = Need(MineInfo.Map_.GetValueOrDefault((short)(info.guild_mine_grade + 1)), eSERVER_ERROR.GUILD_AGIT_BUY_FAILURE_1_8);
        // The mine's grade is bound to the hall's, so the hall has to be raised first. Unlike the
        // hall, the mine takes no guild mineral.
        Need(info.guild_agit_grade >= next.RequireAgitGrade, eSERVER_ERROR.GUILD_MINE_OPEN_FAILURE_2_2);
        deed.Once(next);
        deed.Mine.Pay(next.RequireCostType, next.RequireCostValue);
        info.guild_mine_grade = next.Grade;
        return changes;
    }, (code, changes) => return_action__(code, changes));

    public override void GuildAgitEliteChangePosition(List<GuildElitePositionInfo> elitePositionInfoList, Delegate_GuildAgitEliteChangePosition__out__ return_action__, Current current__) =>
        PlaceElites(elitePositionInfoList, eGuildUpdateType.AgitElitePositionUpdate, static guild => guild.guild_agit_elite_position_info, (code, changes) => return_action__(code, changes));

    public override void GuildMineAttackEliteChangePosition(List<GuildElitePositionInfo> elitePositionInfoList, Delegate_GuildMineAttackEliteChangePosition__out__ return_action__, Current current__) =>
        PlaceElites(elitePositionInfoList, eGuildUpdateType.MineAttackElitePositionUpdate, static guild => guild.guild_mine_attack_elite_position_info, (code, changes) => return_action__(code, changes));

    public override void GuildMineDefenseEliteChangePosition(List<GuildElitePositionInfo> elitePositionInfoList, Delegate_GuildMineDefenseEliteChangePosition__out__ return_action__, Current current__) =>
        PlaceElites(elitePositionInfoList, eGuildUpdateType.MineDefenseElitePositionUpdate, static guild => guild.guild_mine_defense_elite_position_info, (code, changes) => return_action__(code, changes));

    /// <summary>Once a day each member greets one of the guild's elites: it learns something, and he feels better.</summary>
    public override void GuildAgitEliteAttendance(int eliteId, Delegate_GuildAgitEliteAttendance__out__ return_action__, Current current__) => _player.Do(deed =>
    {
        var guild = deed.MyGuild(eGuildMemberAuthority.None, eGuildUpdateType.MemberActivities).Thing;
        var member = Need(guild.Member(Me.Uid));
        // Calendar days count, not 24 hours: after a greeting at 23:50, the next is possible at
        // 00:10.
        Need(member.activitie_attendance_date.Date < deed.Now.Date, eSERVER_ERROR.GUILD_AGIT_ELITE_ATTENDANCE_FAILURE_1_5);
        var row = Need(EliteInfo.Map_.GetValueOrDefault((short)eliteId));
        // Null for an elite that isn't won or has no grade yet. The level is taken before Teach,
        // so a grade gained by this greeting doesn't change today's buff.
        var level = Need(GuildElites.LevelOf(guild, eliteId));
        Need(guild.guild_agit_elite_position_info.elite_position_list.Contains(row.EliteID), eSERVER_ERROR.GUILD_AGIT_ELITE_ATTENDANCE_FAILURE_1_1);
        (member.activitie_attendance_date, member.activitie_attendance_elite_level_index) = (deed.Now, level.Index);
        GuildElites.Teach(guild, row, row.AttendanceGetExp);
        deed.Then(() =>
        {
            // The gain carries the difference between the greeting's lifetime and the buff's own:
            // 3600 against 600 gives 3000.
            foreach (var buff in TBL.Buff.BuffInfo.Array_.Where(buff => buff.GroupID == level.GreetingBuffGroupID))
                Hero.Buffs.Receive(buff, Hero, new BuffGain(0, 0, level.GreetingBuffGroupLifeTime - buff.lifeTime));
        });
    }, return_action__.Invoke);

    /// <summary>Whoever was greeted feels better wherever he goes, as long as it was said.</summary>
    private void ResumeGreeting()
    {
        if (Service.Guilds.Find(Me.Guild.guild_info.guild_uid.Value)?.Member(Me.Uid) is not { } member
            || !EliteLevel.Map_.TryGetValue(member.activitie_attendance_elite_level_index, out var level)) return;
        // The end is counted from the greeting itself, so time spent away is lost: greeted at
        // 12:00 for 3600 seconds, a character back at 12:40 has 20 minutes left.
        var end = member.activitie_attendance_date.AddSeconds(level.GreetingBuffGroupLifeTime);
        if (end > Service.Now) Hero.Buffs.Resume(level.GreetingBuffGroupID, Hero, end);
    }

    /// <summary>Nobody stands in two places, and only those who were won stand anywhere.</summary>
    private void PlaceElites(List<GuildElitePositionInfo>? wanted, eGuildUpdateType what, Func<GuildTables, t_guild_elite_position> placesOf, Action<eSERVER_ERROR, GuildTables> answer) => _player.Do(deed =>
    {
        var changes = deed.MyGuild(eGuildMemberAuthority.SubMaster, what).InAnswer();
        var (guild, places) = (changes.Thing, placesOf(changes.Thing));
        // How many places may be filled: in the hall what its grade allows, or 0 without a row for
        // that grade; in either mine list one, once the mine is open.
        var open = what == eGuildUpdateType.AgitElitePositionUpdate ? AgitGrade.Map_.GetValueOrDefault(guild.info.guild_agit_grade)?.EliteMax ?? 0 : guild.info.guild_mine_grade > 0 ? 1 : 0;
        foreach (var place in wanted ?? [])
        {
            // Places count from 1 in the request but from 0 in the array, hence the -1 below.
            Need(place.Index >= 1 && place.Index <= places.elite_position_list.Length);
            Need(place.EliteID == 0 || what == eGuildUpdateType.AgitElitePositionUpdate || guild.info.guild_mine_grade > 0, eSERVER_ERROR.GUILD_MINE_OPEN_FAILURE_1_6);
            // EliteID 0 empties a place, which is allowed even beyond the open ones. Filling needs
            // an open place and an elite with a grade.
            if (place.EliteID != 0) Need(place.Index <= open && GuildElites.LevelOf(guild, place.EliteID) != null);
            places.elite_position_list[place.Index - 1] = (short)place.EliteID;
        }
        // The three lists are compared together, and only after the whole request is written.
        // Swapping 5 and 7 passes through 7 and 7 on the way, which a check at each step would
        // refuse.
        var all = ((t_guild_elite_position[])[guild.guild_agit_elite_position_info, guild.guild_mine_attack_elite_position_info, guild.guild_mine_defense_elite_position_info])
            .SelectMany(static places => places.elite_position_list).Where(static elite => elite > 0).ToArray();
        // Another officer may have been quicker.
        Need(all.Distinct().Count() == all.Length, eSERVER_ERROR.GUILD_AGIT_ELITE_POSITION_CHANGE_FAILURE_2_1);
        places.change_date = deed.Now;
        return changes;
    }, answer);
}
