/*
 * Sends lines by each way of chatting, from public channels to whispers, and checks who hears
 * them. Several clients share one service, and their push handlers write into one plain list; that
 * works without a lock because the calls of all clients come back on one thread. What a speaker
 * gets back is the answer to his call, with a result or his count of used lines, while the others
 * get pushes. The last test also moves the service's clock, to reach the limits by minute and by
 * day.
 */
namespace Service.Tests;

public sealed class ChatTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void Everybody_else_in_a_channel_hears_a_line() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var a = await TestClient.Play(service, "a");
        using var b = await TestClient.Play(service, "b");
        using var c = await TestClient.Play(service, "c");
        var heard = new List<string>();

        var lines = new List<Chat.IServerPrx>();
        // The first two share channel 3. The third sits alone in channel 4, so anything he hears
        // would have leaked from another channel.
        foreach (var (client, name, channel) in new[] { (a, "a", 3), (b, "b", 3), (c, "c", 4) })
        {
            var joined = await client.Lobby.JoinPublicChatAsync((ulong)channel);
            Assert.Equal((ulong)channel, joined.outChannelUid.Value);
            lines.Add(joined.outChannelPrx);
            (await client.Listen(joined.outChannelPrx)).OnChat_Callback__ += (type, _, speaker, _, _, text, _) => heard.Add($"{name}: {type} {speaker} {text}");
        }
        // The blanks around the text are cut off: the other client hears "hello".
        Assert.Equal(1, (await lines[0].Chat(" hello ")).outChatUseCount.count);
        // Nothing is left of a line of blanks, so it is refused.
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, (await lines[0].Chat("  ")).ret__);
        await lines[0].LeaveAsync();
        // Nobody may hear this: the first client has left, the third is in another channel, and
        // speakers do not hear themselves. The list at the end would show it.
        await lines[1].Chat("gone?");

        (await b.Listen((await b.Lobby.JoinInviteChatAsync(0)).outChannelPrx)).OnInviteLink_Callback__ +=
            (type, _, speaker, _, _, text, _) => heard.Add($"b: {type} {speaker} {text}");
        var invitations = (await a.Lobby.JoinInviteChatAsync(0)).outChannelPrx;
        await a.Listen(invitations);
        await invitations.InviteLink("link");

        // The speaker gets a handler too, so that an echo to himself would be noticed.
        foreach (var (client, name) in new[] { (a, "a"), (b, "b") })
            client.LobbyPushes.OnChatFromServer_Callback__ += (type, _, speaker, _, _, text, _) => heard.Add($"{name}: {type} {speaker} {text}");
        await a.Lobby.ChatToServer("all");

        // Local lines reach those in the same zone, so both have to enter it.
        await a.Enter(SmallWorld.Town);
        await b.Enter(SmallWorld.Town);
        b.FieldPushes.OnChat_Callback__ += (type, _, _, speaker, _, _, text, _) => heard.Add($"b: {type} {speaker} {text}");
        await a.Field.ChatAsync(false, "here");
        // Pushes may come later than the answer to the call that caused them. The exact list then
        // proves the order and that nobody heard too much.
        await Until.True(() => heard.Count >= 4);
        Assert.Equal(["b: Public Hero a hello", "b: Invite Hero a link", "b: Server Hero a all", "b: Local Hero a here"], heard);
    });

    [Fact]
    public void A_whisper_waits_for_whoever_is_not_in_play() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var a = await TestClient.Play(service, "a");
        using var b = await TestClient.Play(service, "b");
        var heard = new List<string>();
        b.LobbyPushes.OnWhisper_Callback__ += (uid, name, text, _) => heard.Add($"{uid == a.Uid} {name} {text}");
        // Whispers that had to wait come together as a list when the character is selected, not
        // one by one.
        b.LobbyPushes.InitOfflineWhisperList_Callback__ += (list, _) => heard.AddRange(list.Select(row => $"{row.sender_uid == a.Uid} {row.sender_name} {row.message}"));
        // Names are found without regard to case: "hero B" finds "Hero b".
        Assert.Equal(b.Uid, (await a.Lobby.FindCharacterThumbnail("hero B")).out_character_uid);

        await a.Lobby.Whisper(b.Uid, "now");
        await b.Lobby.LogoutCharacterAsync();
        // Succeeds although the receiver is logged out, whereas an id that belongs to nobody is an
        // error.
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await a.Lobby.Whisper(b.Uid, "later")).ret__);
        Assert.Equal(eSERVER_ERROR.FRIEND_NO_EXIST, (await a.Lobby.Whisper(77, "nobody")).ret__);
        await b.Lobby.SelectCharacterAsync(b.Uid, 11, "");
        // Selecting the character a second time shows that a whisper that has been delivered does
        // not come again.
        await b.Lobby.LogoutCharacterAsync();
        await b.Lobby.SelectCharacterAsync(b.Uid, 11, "");
        Assert.Equal(["True Hero a now", "True Hero a later"], heard);
    });

    [Fact]
    public void Nobody_can_flood_the_others_or_write_more_than_his_share() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data, "--now", "2031-05-06T12:00:00");
        using var a = await TestClient.Play(service, "a");
        using var b = await TestClient.Play(service, "b");
        await a.Enter(SmallWorld.Town);
        await b.Enter(SmallWorld.Town);
        var heard = new List<string>();
        b.FieldPushes.OnChat_Callback__ += (_, _, _, _, _, _, text, _) => heard.Add(text);
        for (var i = 0; i < 50; i++) await a.Field.ChatAsync(false, $"{i}");
        // Of fifty lines sent in a row only some get through; the rest are dropped.
        Assert.InRange(heard.Count, 5, 20);
        // After a minute lines pass again, so the next one tests the length alone.
        await service.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await a.Field.ChatAsync(false, new string('x', 5000))).ret__);
        // A text of 5000 characters arrives cut to 1000. Looking at the last entry needs a list
        // that is not empty, which the range above ensures.
        await Until.True(() => heard[^1].Length == 1000);

        // A server's ear is open once a minute; what was said is counted until the next day, also after signing in again.
        Assert.Equal(1, (await a.Lobby.ChatToServer("one")).outChatUseCount.count);
        // The refused line is not counted either: the next one that passes is number 2, not 3.
        Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, (await a.Lobby.ChatToServer("too early")).ret__);
        await service.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal(2, (await a.Lobby.ChatToServer("two")).outChatUseCount.count);
        var counts = new List<int>();
        // Subscribed before signing in again, because the counts are pushed when the character is
        // selected.
        a.LobbyPushes.InitChatUseCountTables_Callback__ += (list, _) => counts.AddRange(list.Select(row => row.count));
        await a.Lobby.LogoutCharacterAsync();
        await a.Lobby.SelectCharacterAsync(a.Uid, 11, "");
        Assert.Equal([2], counts);
        // A new day begins the count at 1 again.
        await service.Advance(TimeSpan.FromDays(1));
        Assert.Equal(1, (await a.Lobby.ChatToServer("three")).outChatUseCount.count);
    });
}
