/*
 * Runs the service on the content folder beside the tests and checks, through connected clients,
 * what its fields hold and what the clock does to them: monsters, a tide, a weekend bonus, the
 * place of return and the first skills. Each test starts a ServiceProcess over a temporary data
 * folder, plays a hero with TestClient, and reads his state or what is pushed to him. Where the
 * hour matters it is given with --now, and Advance moves the clock, so nobody waits for real
 * hours. xUnit makes a new instance for each test, so only services started within one test share
 * a data folder.
 */
using System.Globalization;
using System.Numerics;
using MultiGame;

namespace Service.Tests;

public sealed class ShippedFieldTests : IDisposable
{
    /// <summary>
    /// Climbs three folders from where the test binaries lie, so another depth of the output folder
    /// breaks the path.
    /// </summary>
    private static readonly string s_content = Path.Combine(AppContext.BaseDirectory, "../../../content");

    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    /// <summary>
    /// Runs after the test body, whose using declarations have ended the service by then.
    /// </summary>
    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>
    /// Both lists must be sorted and free of repeats, because the test compares them with what
    /// Distinct and Order leave of the monsters found.
    /// </summary>
    [Theory]
    [InlineData(1101, new[] { 1, 2, 4, 6 }, new[] { 2001, 2002, 2003, 2004, 2011, 2027 })]
    [InlineData(1102, new[] { 7, 9, 12, 13 }, new[] { 2005, 2006, 2007, 2012, 2013 })]
    public void A_field_has_its_monsters_alive_and_an_arrival(int zone, int[] levels, int[] kinds) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--zone", $"{zone}");
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(zone);
        var monsters = hero.Objects.OfType<NetMonster>().ToArray();
        Assert.Equal(kinds, monsters.Select(monster => monster.tblID).Distinct().Order());
        Assert.Equal(levels, monsters.Select(monster => (int)monster.level).Distinct().Order());
        Assert.All(monsters, monster => Assert.True(monster.HealthPoint > 0));
        // A position that nobody had set would be the zero vector.
        Assert.NotEqual(default, hero.Me.position);
    });

    /// <summary>Bell Rock stands out of the water from 20:00 to 22:00.</summary>
    [Fact]
    public void The_tide_lets_in_who_has_a_ticket_and_sends_everybody_ashore() => DispatchLoop.Run(async () =>
    {
        const int town = 1001, farther = 1105, rock = 1103, ticket = 350001;
        using (var service = new ServiceProcess(_data, "--content", s_content, "--quest", "104", "--level", "22", "--now", "2026-12-28T21:00:00Z"))
        {
            using var hero = await TestClient.Play(service, "master");
            await hero.Enter(town);
            // The calls run from left to right: the farther field wants a quest first, while the
            // rock wants only a ticket, which he does not hold yet.
            Assert.Equal((eSERVER_ERROR.NEED_CLEAR_QUEST, eSERVER_ERROR.NOT_ENOUGH_RESOURCE), (await Ask(farther), await Ask(rock)));
            for (var i = 0; i < 2; i++) await hero.Field.CheatAsync(eCheatType.GetItem, $"{ticket}");
            // Who is cut off on the way has paid.
            Assert.Equal(eSERVER_ERROR.SUCCESS, await Ask(rock));
            // He was let in but did not enter; selecting the character again makes him set out
            // anew. Two tickets were given, so one left proves that both ways together cost one.
            await hero.Lobby.SelectCharacterAsync(hero.Uid, 11, "");
            await hero.Enter(rock);
            await Until.True(() => Tickets() == 1);
            // It serves for the other channel, too, and for who only watches a race meanwhile.
            await hero.Enter((await hero.Lobby.JoinZoneChannelAsync(rock, 0, 0, Position.MinValue, 2)).outClientPrx);
            await hero.Enter((await hero.Lobby.JoinGuardianRunChannel(0)).outClientPrx);
            await hero.Enter(rock);
            Assert.Equal(1, Tickets());

            var ashore = 0;
            hero.FieldPushes.OnMoveTargetZoneNotify_Callback__ += (zone, _) => ashore = zone;
            // 21:00 and 50 minutes is 21:50, still before the end of the tide; the 20 minutes that
            // follow lead to 22:10. In between, ashore must keep its 0, which no push has
            // replaced.
            await service.Advance(TimeSpan.FromMinutes(50));
            Assert.Equal(0, ashore);
            await service.Advance(TimeSpan.FromMinutes(20));
            await Until.True(() => ashore == town);

            // Gives null when he has no such stack, so a second payment that used up the last
            // ticket fails the comparison with 1, too.
            int? Tickets() => hero.Records.consume_inventory.Find(static item => item.item_id == ticket)?.count;
            async Task<eSERVER_ERROR> Ask(int zone) => (await hero.Lobby.JoinZoneChannelAsync(zone, 0, 0, Position.MinValue, 0)).ret__;
        }
        // A second service reads what the first one left in the same folder. It starts a day later
        // at 21:00, when the rock is out of the water again, so the town must come from the saved
        // place and not from the hour.
        using (var service = new ServiceProcess(_data, "--content", s_content, "--now", "2026-12-29T21:00:00Z"))
        {
            using var hero = await TestClient.SignIn(service, "master");
            await hero.Lobby.SelectCharacterAsync((await hero.Lobby.GetCharacterListAsync()).out_last_selected_character_uid, 11, "");
            Assert.Equal(town, hero.Records.recent_play_zone.zone_id);
        }
    });

    [Fact]
    public void Who_is_elsewhere_when_the_tide_comes_returns_to_the_town() => DispatchLoop.Run(async () =>
    {
        const int town = 1001, rock = 1103;
        using var service = new ServiceProcess(_data, "--content", s_content, "--zone", $"{rock}", "--level", "22", "--now", "2026-12-28T21:00:00Z");
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(rock);
        // He comes from the rock but is in the race when the clock passes 22:00, so the news
        // reaches him through the lobby pushes and not through those of the field.
        await hero.Enter((await hero.Lobby.JoinGuardianRunChannel(0)).outClientPrx);
        // Starts as the rock, so that the wait below can end only after a push has named the town.
        var back = rock;
        hero.LobbyPushes.UpdateRecentPlayZone_Callback__ += (place, _) => back = place.zone_id;
        await service.Advance(TimeSpan.FromMinutes(70));
        await Until.True(() => back == town);
    });

    /// <summary>He would get up for nothing where he lies.</summary>
    [Fact]
    public void Who_goes_to_the_race_from_where_he_has_fallen_comes_back_where_one_arrives() => DispatchLoop.Run(async () =>
    {
        const int flats = 1101;
        using var service = new ServiceProcess(_data, "--content", s_content, "--zone", $"{flats}", "--level", "22");
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter(flats);
        // Taken right after he enters, while he still stands where one arrives; the last line
        // measures against it.
        var arrival = hero.Me.position;
        hero.Field.Transform(new TransformInfo(hero.Me.networkSceneID, Vector3.Zero, default, 0));
        // At first nothing harms him.
        await service.Advance(TimeSpan.FromMinutes(1));
        while (!(await service.Ask("fell/Hero a")).Contains("\"health\":0", StringComparison.Ordinal)) await Task.Delay(20);
        // The order matters: he is let into the race while he lies there, leaves the flats fallen,
        // and only then enters the race.
        var race = (await hero.Lobby.JoinGuardianRunChannel(0)).outClientPrx;
        await hero.Field.LeaveAsync();
        await hero.Enter(race);
        await hero.Enter(flats);
        // He fell near the zero point, so 3 units tell the two places apart as long as the arrival
        // lies farther than that from zero.
        Assert.InRange(Vector3.Distance(arrival, hero.Me.position), 0, 3);
    });

    /// <summary>
    /// 9 January 2027 is a Saturday and the 12th a Tuesday. Four days on it is Wednesday or
    /// Saturday, so one case passes the end of a weekend and the other its beginning, and both must
    /// bring a push.
    /// </summary>
    [Theory]
    [InlineData("2027-01-09T12:00:00Z", 1)]
    [InlineData("2027-01-12T12:00:00Z", 0)]
    public void Monsters_give_everybody_more_on_weekends_and_all_can_read_it(string now, int expected) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content, "--now", now);
        using var hero = await TestClient.Play(service, "a");
        // Without AdjustToUniversal, Parse would turn the time into that of the machine's own
        // zone, and the comparison with start and end would shift by the difference.
        var time = DateTime.Parse(now, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal);
        var running = (await hero.Lobby.GetGlobalBuffInfo()).t_Global_Buff_Systems.Where(buff => buff.global_buff_start_time <= time && time <= buff.global_buff_end_time);
        Assert.Equal(expected, running.Count());

        // Whoever plays on sees it come and go.
        var isTold = false;
        hero.LobbyPushes.OnChangedGlobalBuffData_Callback__ += _ => isTold = true;
        await hero.Enter(1001);
        await service.Advance(TimeSpan.FromDays(4));
        await Until.True(() => isTold);
    });

    [Fact]
    public void Who_is_new_has_learnt_skills_for_the_automatic_fight() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--content", s_content);
        using var hero = await TestClient.Play(service, "a");
        // A 0 marks an empty place in the list, so it is dropped before the check.
        var chosen = hero.Records.skillAutoSetInfoList.Find(static set => set.type == eSkillAutoSetType.PVE)!.id.Where(static id => id != 0).ToArray();
        // Needed before the next line, since Assert.All passes on an empty list.
        Assert.NotEmpty(chosen);
        Assert.All(chosen, id => Assert.Contains(hero.Records.skillList, learnt => learnt.id == id && learnt.level > 0));
    });
}
