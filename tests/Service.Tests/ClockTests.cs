namespace Service.Tests;

public sealed class ClockTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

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
        await service.Advance(TimeSpan.FromDays(29));
        var mail = Assert.Single((await friend.Field.RefreshMailList()).outMailTables.mail_list);
        await service.Advance(TimeSpan.FromDays(1));
        Assert.Empty((await friend.Field.MailRewardList([mail.mail_uid])).outRewardInfo.costList);
        Assert.Empty((await friend.Field.RefreshMailList()).outMailTables.mail_list);
        Assert.Equal(new DateTime(2031, 6, 5), (await hero.Lobby.GetNow()).out_now.Date);
    });
}
