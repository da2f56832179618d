/*
 * Fills the world with guilds of invented people when the service opens. Open gives each row of
 * s_all a fixed uid and its own eight people, calls Make only where no guild is found under that
 * uid, and lets Live catch up on the time that has passed. Only then does it walk all guilds, also
 * those of players, to reset who is online and to tell people through Join where they belong. That
 * second walk must come last, since it has to meet the guilds just made.
 */
using DB.game.guild;
using TBL.GuildTable;

namespace Service;

/// <summary>
/// Guilds of people without a player. They are made anew at each start, like their members, until a player has to do with one: from then on it
/// is kept like any other.
/// </summary>
internal static class InventedGuilds
{
    /// <summary>
    /// Uids follow the place in s_all: the first row gets 800001, the sixth 800006. Has claims a
    /// hundred of them, up to 800100, so no other guild may be numbered there.
    /// </summary>
    private const ulong First = 800_001;
    private const int Members = 8, Deputies = 1;

    private static readonly DateTime s_founding = new(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// The order is part of what is kept: a row's place gives both its uid and its people. Add new
    /// rows at the end, for a row put in between would shift those after it on to the uids of other
    /// guilds.
    /// </summary>
    private static readonly Founding[] s_all =
    [
        new(new("Night Oil", "밤기름"), new("We meet when the lamps do.", "등불이 켜지면 모입니다."), new("Whoever comes last trims the wicks.", "마지막에 온 사람이 심지를 다듬습니다."),
            2, 1, eGuildJoinType.Auto, 12),
        new(new("Second Tea", "두 번째 차"), new("Raids at nine. Tea at eight, and at ten.", "레이드는 아홉 시, 차는 여덟 시와 열 시."), new("The kettle is everybody's. The blue cup is not.", "주전자는 모두의 것입니다. 파란 잔은 아닙니다."),
            5, 4, eGuildJoinType.Manual, 9),
        new(new("Wet Boots", "젖은 장화"), new("Dry people are welcome, too.", "마른 분도 환영합니다."), new("Boots by the door, please. All of them.", "장화는 문가에 두세요. 전부요."),
            3, 2, eGuildJoinType.Auto, 5),
        new(new("Old Salts", "늙은 뱃사람"), new("We were here before the jetty.", "나루보다 먼저 왔습니다."), new("No stories about the jetty before supper.", "저녁 먹기 전에는 나루 이야기 금지."),
            1, 7, eGuildJoinType.Manual, 16),
        new(new("Loose Rope", "풀린 밧줄"), new("Whoever finds the other end may stay.", "다른 쪽 끝을 찾으면 남아도 됩니다."), new("If you tie something up, tell the others what.", "무언가 묶었으면 무엇인지 알려 주세요."),
            6, 3, eGuildJoinType.Auto, 3),
        new(new("Clause 9", "제9조"), new("We have read it.", "우리는 읽었습니다."), new("New members sign below. Not there. Below.", "새 길드원은 아래에 서명하세요. 거기 말고, 아래요."),
            4, 5, eGuildJoinType.Manual, 7),
    ];

    /// <summary>
    /// Goes by the uid alone, so it stays true when a player has joined or leads the guild.
    /// </summary>
    public static bool Has(GuildTables guild) => guild.info.guild_uid.Value is >= First and < First + 100;

    /// <summary>The one that invites strangers.</summary>
    public static GuildTables? Host(IEnumerable<GuildTables> guilds) => guilds.FirstOrDefault(static guild => Has(guild) && guild.info.guild_join_type == eGuildJoinType.Manual);

    /// <summary>Makes those that nothing is kept of, and lets all have gone on since.</summary>
    public static void Open(GameService service)
    {
        var people = service.People.All.ToArray();
        // Six rows of eight need 48 people. With fewer, no guild is made or brought up to date,
        // but the walk over all guilds below still takes place.
        if (EmblemPattern.Array_.Length > 0 && people.Length >= s_all.Length * Members)
        {
            for (var place = 0; place < s_all.Length; place++)
            {
                var uid = First + (ulong)place;
                if (service.Guilds.Find(uid) == null) service.Guilds.Put(uid, Make(uid, s_all[place], people.AsSpan(place * Members, Members), service));
                Live(service.Guilds.Find(uid)!, s_all[place].PointsADay, service.Now);
            }
        }
        foreach (var guild in service.Guilds.All)
        {
            foreach (var member in guild.guild_member_list)
            {
                // Nobody is connected yet at a start, so a flag kept from the last run would be
                // wrong.
                member.is_online = false;
                if (service.People.Find(member.character_uid) is { } person) Join(person, guild);
                GuildFellows.Write(service, member, service.Now);
            }
        }
    }

    private static GuildTables Make(ulong uid, Founding founding, ReadOnlySpan<Character> people, GameService service)
    {
        var guild = GuildTables.Create();
        var info = guild.info;
        // Name and notices are settled in this language once. A guild that is found again is not
        // made again, so a changed option does not reach it.
        var language = service.Options.Language;
        (info.guild_uid, info.guild_name) = (uid, founding.Name.In(language));
        (info.guild_public_notice, info.guild_private_notice) = (founding.Notice.In(language), founding.WordToMembers.In(language));
        (info.guild_mark, info.guild_join_type, info.guild_last_date) = ((founding.Mark << 16) + founding.Color, founding.JoinType, s_founding);
        foreach (var person in people) guild.guild_member_list.Add(GuildAffairs.RowOf(person, s_founding));
        // The strongest leads and the next one is deputy. The first place is taken without a
        // check, so the span must not be empty.
        var ranked = guild.guild_member_list.OrderByDescending(static member => member.battle_power).ToArray();
        ranked[0].guild_authority = eGuildMemberAuthority.Master;
        foreach (var deputy in ranked.Skip(1).Take(Deputies)) deputy.guild_authority = eGuildMemberAuthority.SubMaster;
        GuildDeeds.Complete(guild);
        return guild;
    }

    /// <summary>Nothing is kept of people, so they learn anew to whom they belong.</summary>
    private static void Join(Character person, GuildTables guild)
    {
        // The badge and the member row must name the same guild: Hand.FindGuild starts from the
        // badge's uid and then asks for the row.
        var badge = person.Guild.guild_info;
        (badge.guild_uid, badge.guild_name, badge.guild_mark) = (guild.info.guild_uid, guild.info.guild_name, guild.info.guild_mark);
    }

    /// <summary>
    /// The loop at the end stops only when FindTask has nothing more to offer, so each task must
    /// change what FindTask looks at. A guild led by a player is left to him.
    /// </summary>
    private static void Live(GuildTables guild, int pointsADay, DateTime now)
    {
        // Pays for whole calendar days: ten days at 12 points give 120, a second start on the same
        // day gives 0, and a clock that was set back takes nothing away.
        guild.Earn(Math.Max(0, (now.Date - guild.info.guild_last_date.Date).Days) * pointsADay);
        guild.info.guild_last_date = now;
        // Each has beaten somebody of its own meanwhile.
        if (guild.guild_elite_list.Count == 0 && EliteInfo.Array_ is { Length: > 0 } elites) GuildElites.Win(guild, elites[guild.info.guild_uid.Value % (ulong)elites.Length]);
        while (!guild.IsLedByPlayer && GuildStewards.FindTask(guild) is { } task) task.Do();
    }

    private sealed record Founding(Notice Name, Notice Notice, Notice WordToMembers, int Mark, int Color, eGuildJoinType JoinType, int PointsADay);
}
