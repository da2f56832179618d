/*
 * Checks that the service tells the time of its own time zone and that letters expire by its
 * clock. The tests set that clock with --now, move it with Advance and look at the outcome through
 * TestClient.
 */
namespace Service.Tests;

public sealed class ClockTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Days_begin_at_midnight_where_the_service_runs() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(["env", "TZ=Asia/Seoul"], _data);
        using var hero = await TestClient.SignIn(service, "a");
        // Seoul is nine hours ahead of UTC; the tolerance of 0.1 hours leaves six minutes for a
        // slow start.
        Assert.Equal(9, ((await hero.Lobby.GetNow()).out_now - DateTime.UtcNow).TotalHours, 0.1);
    });

    [Fact]
    public void A_letter_is_gone_after_its_time() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", "2031-05-06T23:59:00");
        using var hero = await TestClient.Play(service, "a");
        using var friend = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Town);
        await friend.Enter(SmallWorld.Town);
        Assert.Equal(new DateTime(2031, 5, 6), (await hero.Lobby.GetNow()).out_now.Date);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.SendMailCost("Hero b", "", "", eCostType.Gold, 1)).ret__);
        // After 29 days the letter is still there, after one more it is gone: 6 May and 30 days
        // make 5 June.
        await service.Advance(TimeSpan.FromDays(29));
        var mail = Assert.Single((await friend.Field.RefreshMailList()).outMailTables.mail_list);
        await service.Advance(TimeSpan.FromDays(1));
        // Claiming by the uid known from before must pay nothing either.
        Assert.Empty((await friend.Field.MailRewardList([mail.mail_uid])).outRewardInfo.costList);
        Assert.Empty((await friend.Field.RefreshMailList()).outMailTables.mail_list);
        Assert.Equal(new DateTime(2031, 6, 5), (await hero.Lobby.GetNow()).out_now.Date);
        // Also for who was away.
        await hero.Field.SendMailCost("Hero b", "", "", eCostType.Gold, 1);
        await Until.True(() => friend.Mails.mail_list.Count > 0);
        // Signed out before the time passes, so expiry has to show in what the next
        // SelectCharacterAsync brings.
        await friend.Lobby.LogoutCharacterAsync();
        await service.Advance(TimeSpan.FromDays(31));
        using var back = await TestClient.SignIn(service, "b");
        await back.Lobby.SelectCharacterAsync(friend.Uid, 11, "");
        Assert.Empty(back.Mails.mail_list);
    });
}
