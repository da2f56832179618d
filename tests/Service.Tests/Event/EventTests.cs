/*
 * Tests what the calendar pays: the attendance board, events for attendance, play time and
 * spending, and coupon codes. Play starts a service in a fresh directory at a given time, enters
 * the town as "master" and hands service and client to the test. Time goes on by Advance, and an
 * answer or the client's Records then show what became of it. The last test leaves Play aside and
 * starts several services on one directory, since what it checks must outlast a killed process.
 */
using DB.game;
using MultiGame;

namespace Service.Tests.Event;

public sealed class EventTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    /// <summary>
    /// The clock starts at 23:00 on 30 May, so two hours lead into the 31st and one more day into
    /// June.
    /// </summary>
    [Fact]
    public void The_board_pays_once_a_day_and_begins_anew_each_month() => Play("2031-05-30T23:00:00", async (service, hero) =>
    {
        var gold = hero.Records.GetCostType(eCostType.Gold);
        // Days count from 0: on the first, 1 is still to come and Festival.Days lies beyond the
        // board.
        Assert.Equal(eSERVER_ERROR.ATTENDANCE_REWARD_NOT_COMPLETED, (await hero.Field.AttendanceReward(1)).ret__);
        Assert.Equal(eSERVER_ERROR.ATTENDANCE_REWARD_NO_EXCEL_DATA, (await hero.Field.AttendanceReward(Festival.Days)).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.AttendanceReward(0)).ret__);
        Assert.Equal(eSERVER_ERROR.ATTENDANCE_REWARD_ALREADY_ACCEPTED, (await hero.Field.AttendanceReward(0)).ret__);
        Assert.Equal(gold + 1, hero.Records.GetCostType(eCostType.Gold));
        // The next day brings the next reward; one that is not taken waits.
        await service.Advance(TimeSpan.FromHours(2));
        await hero.Field.RefreshAttendance();
        Assert.Equal((1, false), (hero.Records.attendance.continue_index, hero.Records.attendance.is_reward));
        // June begins with its first day.
        await service.Advance(TimeSpan.FromDays(1));
        await hero.Field.RefreshAttendance();
        // The second reward was not taken, yet the index falls back to 0 with the new month.
        Assert.Equal((6, 0, false), (hero.Records.attendance.month, hero.Records.attendance.continue_index, hero.Records.attendance.is_reward));
    });

    [Fact]
    public void An_event_pays_one_step_a_day_and_none_of_the_last_season() => Play(Festival.Monday, async (service, hero) =>
    {
        // A season has its own id, and a claim names it together with a step, 11 for the first day
        // and 12 for the second.
        var season = await Find(hero, Festival.Attendance);
        Assert.Equal(eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS, (await hero.Field.EventAttendanceReward(season, 12)).ret__);
        Assert.Equal(eSERVER_ERROR.EVENT_NOT_EVENT_PERIOD, (await hero.Field.EventAttendanceReward(season + 1, 11)).ret__);
        Assert.Equal(1, (await hero.Field.EventAttendanceReward(season, 11)).out_reward_info.costList[0].value);
        Assert.Equal(eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS, (await hero.Field.EventAttendanceReward(season, 12)).ret__);
        // Festival.Monday is noon, so thirteen hours lead to one o'clock on Tuesday.
        await service.Advance(TimeSpan.FromHours(13));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EventAttendanceReward(season, 12)).ret__);
        Assert.Equal(2, hero.Records.event_attendance[0].continue_index);
        // Two weeks run, one is quiet.
        await service.Advance(TimeSpan.FromDays(14));
        // Tuesday of the third week: the list is empty, and a claim with the old id is refused as
        // out of its period.
        Assert.Empty((await hero.Field.RequestEventsList()).event_list);
        Assert.Equal(eSERVER_ERROR.EVENT_NOT_EVENT_PERIOD, (await hero.Field.EventAttendanceReward(season, 11)).ret__);
        await service.Advance(TimeSpan.FromDays(7));
        var next = await Find(hero, Festival.Attendance);
        Assert.NotEqual(season, next);
        // The steps of the old season are gone from the records, so the new one begins at 11
        // again.
        Assert.Empty(hero.Records.event_attendance);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EventAttendanceReward(next, 11)).ret__);
    });

    [Fact]
    public void Time_counts_while_one_plays_until_the_day_ends() => Play(Festival.Monday, async (service, hero) =>
    {
        // Step 21 opens within ten minutes of play, step 22 later but within sixty. The two hours
        // away fall between, so counting them would open step 22 too early.
        var season = await Find(hero, Festival.PlayTime);
        Assert.Equal(eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS, (await hero.Field.EventPlayTimeReward(season, 21)).ret__);
        await service.Advance(TimeSpan.FromMinutes(10));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EventPlayTimeReward(season, 21)).ret__);
        Assert.Equal(eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS, (await hero.Field.EventPlayTimeReward(season, 22)).ret__);
        // Nobody plays while he is away.
        await hero.Lobby.LogoutCharacterAsync();
        await service.Advance(TimeSpan.FromHours(2));
        await hero.Lobby.SelectCharacterAsync(hero.Uid, 11, "");
        await hero.Enter(SmallWorld.Town);
        Assert.Equal(eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS, (await hero.Field.EventPlayTimeReward(season, 22)).ret__);
        await service.Advance(TimeSpan.FromMinutes(50));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EventPlayTimeReward(season, 22)).ret__);
        // Half past midnight: half an hour of the new day.
        await service.Advance(TimeSpan.FromHours(9.5));
        // Noon plus 10 minutes, 2 hours, 50 minutes and 9.5 hours makes 00:30.
        await hero.Field.RequestEventsList();
        var held = hero.Records.event_playtime[0];
        Assert.Equal(0, held.continue_index);
        // Half an hour is 1800 seconds; the other 60 leave room for the real time that the test
        // itself takes.
        Assert.InRange(held.accumulate_second, 1800, 1860);
    });

    [Fact]
    public void What_one_spends_counts_and_the_ledger_pays_when_it_closes() => Play(Festival.Monday, async (service, hero) =>
    {
        await hero.Field.CheatAsync(eCheatType.AddCash, "200");
        await service.Ask("money/Hero master/Cash/-60");
        // The spending is ordered outside the client's own calls, so its record arrives some time
        // later and has to be awaited.
        await Until.True(() => hero.Records.event_charging_cash.Count > 0);
        var spending = await Find(hero, Festival.Spending);
        Assert.Equal(60, hero.Records.event_charging_cash[0].accumulate_value);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.EventChargingCashReward(spending, 31)).ret__);
        Assert.Equal(eSERVER_ERROR.EVENT_NOT_ENOUGH_CONDITIONS, (await hero.Field.EventChargingCashReward(spending, 31)).ret__);

        // Tobb has spent ten a day.
        var ranking = await hero.Field.GetEventRankingList();
        // At noon half of Tobb's ten for the day have been counted, hence 5.
        Assert.Equal([(1, "Hero master", 60d), (2, "Tobb", 5d)], ranking.out_event_list.Select(static row => (row.rank, row.character_name, row.value)));
        Assert.Equal(60, ranking.out_event_record_list[0].value);
        await service.Advance(TimeSpan.FromDays(15));
        await hero.Field.RequestEventsList();
        // Fifteen days are past the two weeks of the season. Asking twice shows that closing the
        // ledger sends one letter, not one for each request.
        await hero.Field.RequestEventsList();
        var letter = Assert.Single(hero.Mails.mail_list);
        Assert.Equal((eMailType.Event, 5), (letter.mail_type, letter.count[0]));
    });

    [Fact]
    public void A_code_brings_one_letter_to_an_account() => Play(Festival.Monday, async (service, hero) =>
    {
        // The order matters: the fourth entry succeeds in spite of the spaces around it, and the
        // last is refused because the account has had its letter. Answers are compared as int,
        // since three of them are given as bare numbers.
        foreach (var (code, answer) in new[] { ("nonsense", 934000001), (Festival.OldCode, 934000003), ("", (int)eSERVER_ERROR.STRING_IS_EMPTY), (" thirdLamp ", (int)eSERVER_ERROR.SUCCESS), (Festival.Code, 934000002) })
            Assert.Equal((code, answer), (code, (int)(await hero.Lobby.UseCoupon(code)).ret__));
        var letter = Assert.Single(hero.Mails.mail_list);
        Assert.Equal((eMailType.Coupon, 6), (letter.mail_type, letter.count[0]));
    });

    [Fact]
    public void What_one_claims_comes_once_though_one_vanishes_and_the_service_falls_around_midnight() => DispatchLoop.Run(async () =>
    {
        // With six visits in each of two falls and one last claim, the same rewards are asked for
        // 13 times a day.
        const int Visits = 6;
        long gold;
        using (var service = new ServiceProcess(_data, "--now", "2031-05-05T23:50:00"))
        using (var newcomer = await TestClient.Play(service, "a")) gold = newcomer.Records.GetCostType(eCostType.Gold);
        foreach (var (day, now) in new[] { "2031-05-05T23:55:00", "2031-05-06T00:00:01" }.Index())
        {
            for (var falls = 0; falls < 2; falls++)
            {
                using var service = new ServiceProcess(_data, "--now", now);
                for (var visit = 0; visit < Visits; visit++)
                {
                    // The wait below grows from 0 to 5 milliseconds, so the client is disposed at
                    // a different moment of its claims in each visit.
                    using var guest = await Return(service);
                    var answers = await Claim(guest, day);
                    // Most are gone before the answers come.
                    await Task.WhenAny(answers, Task.Delay(visit));
                }
                // Killed rather than ended in order, so the next process finds just what had
                // reached the directory by then.
                service.Kill();
            }
            using var last = new ServiceProcess(_data, "--now", now);
            using var hero = await Return(last);
            // The outer await sends the claims, the inner one waits for their answers. The results
            // are not checked, because an earlier visit may have had the reward already.
            await await Claim(hero, day);
            // The board and the event give one on the first day, and two on the second.
            gold += 2 * (day + 1);
            // From the newcomer's gold it goes up by 2 and then by 4, 6 in sum, however many of
            // the claims came through.
            Assert.Equal((gold, day, true), (hero.Records.GetCostType(eCostType.Gold), hero.Records.attendance.continue_index, hero.Records.attendance.is_reward));
            Assert.Equal(day + 1, Assert.Single(hero.Records.event_attendance).continue_index);
            Assert.Single(hero.Mails.mail_list);
        }
    });

    /// <summary>Asks for all that waits on a day, and for a code's letter.</summary>
    private static async Task<Task> Claim(TestClient hero, int day)
    {
        var season = await Find(hero, Festival.Attendance);
        // The three go out together without waiting for one another. As a Task within a Task they
        // come back unfinished, so the caller may leave before the answers.
        return Task.WhenAll(hero.Field.AttendanceReward(day).AsTask(), hero.Field.EventAttendanceReward(season, 11 + day).AsTask(), hero.Lobby.UseCoupon(Festival.Code).AsTask());
    }

    private static async Task<TestClient> Return(ServiceProcess service)
    {
        var hero = await TestClient.SignIn(service, "a");
        await hero.Lobby.SelectCharacterAsync((await hero.Lobby.GetCharacterListAsync()).out_character_list.characterList[0].character_uid, 11, "");
        await hero.Enter(SmallWorld.Town);
        return hero;
    }

    private static async Task<EventId> Find(TestClient hero, int kind) => Festival.IdOf(await hero.Field.RequestEventsList(), kind);

    private void Play(string now, Func<ServiceProcess, TestClient, Task> test) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", now);
        using var hero = await TestClient.Play(service, "master");
        await hero.Enter(SmallWorld.Town);
        await test(service, hero);
    });
}
