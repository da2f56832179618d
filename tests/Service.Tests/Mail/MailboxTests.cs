/*
 * Checks the limits of a mailbox: how many letters a client is told of at once, how many letters
 * from players fit, and how large the resulting message can get. The first three tests run a
 * ServiceProcess and fill boxes through its "letters/" request, which is quicker than having
 * players write them. The last one calls Mailbox directly, without a service.
 */
using DB.game.mail;

namespace Service.Tests.Mail;

public sealed class MailboxTests : IDisposable
{
    /// <summary>What the transport takes, with room for a reward beside the letters.</summary>
    private const int LongestMessage = 262_144 - 16_384;

    private readonly string _data = Directory.CreateTempSubdirectory("lanternreach-mail-").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_box_with_more_letters_than_are_told_at_once_is_emptied_to_the_last() => DispatchLoop.Run(async () =>
    {
        // Forty more than one list shows, so a single round cannot empty the box.
        const int Letters = Mailbox.MostShown + 40;
        using var service = new ServiceProcess(_data);
        CharacterUid uid;
        using (var before = await TestClient.Play(service, "a"))
        {
            uid = before.Uid;
            await service.Ask($"letters/Hero a/{Letters}");
            // A client that is present while letters arrive holds all of them. The cut to
            // MostShown is seen only by the one who comes in later.
            await Until.True(() => before.Mails.mail_list.Count == Letters);
        }
        using var hero = await TestClient.SignIn(service, "a");
        await hero.Lobby.SelectCharacterAsync(uid, 11, "");
        await hero.Enter(SmallWorld.Town);
        var gold = hero.Records.GetCostType(eCostType.Gold);
        Assert.Equal(Mailbox.MostShown, hero.Mails.mail_list.Count);
        // Each round takes off as many letters as were shown. The smaller of the two numbers makes
        // the last round end at exactly 0.
        for (var left = Letters; left > 0; left -= Math.Min(left, Mailbox.MostShown))
        {
            // Letters that move up may arrive after the answer, so the test waits for them. In the
            // first round the condition already holds.
            await Until.True(() => hero.Mails.mail_list.Count == Math.Min(left, Mailbox.MostShown));
            var taken = await hero.Field.MailRewardList([.. hero.Mails.mail_list.Select(static letter => letter.mail_uid)]);
            Assert.Equal(eSERVER_ERROR.SUCCESS, taken.ret__);
            // The test merges the answer into the client's letters itself. Without this the next
            // round would ask again for letters already taken.
            hero.Mails.AffectedTables(taken.outMailTables);
            hero.Mails.ArrangeTables();
        }
        // Each letter holds one gold, so the sum shows that none was skipped or paid twice.
        Assert.Equal(gold + Letters, hero.Records.GetCostType(eCostType.Gold));
    });

    [Fact]
    public void A_full_box_takes_no_letter_and_no_money_until_one_is_read() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        using var friend = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Town);
        await friend.Enter(SmallWorld.Town);
        // The service's own letters take no room from those of players.
        await service.Ask($"letters/Hero b/{Mailbox.Room}");
        async Task<eSERVER_ERROR> Write() => (await hero.Field.SendMailCost("Hero b", "", "Tea?", eCostType.Gold, 1)).ret__;
        var gold = hero.Records.GetCostType(eCostType.Gold);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Write());
        // With the letter just written this makes Room - 1 + 1 = Room letters from players, which
        // is exactly full.
        await service.Ask($"letters/Hero b/{Mailbox.Room - 1}/{eMailType.FromOtherPlayer}");
        var notices = new List<string>();
        hero.LobbyPushes.SystemMessageNotify_Callback__ += (text, _) => notices.Add(text);
        // Each refused attempt must bring a notice of its own, not only the first.
        for (var press = 1; press <= 3; press++)
        {
            Assert.Equal(eSERVER_ERROR.FAILURE_IGNORE, await Write());
            await Until.True(() => notices.Count == press);
        }
        // Only the one delivered letter was paid for; the three refused ones cost nothing.
        Assert.Equal(gold - 1, hero.Records.GetCostType(eCostType.Gold));
        await Until.True(() => friend.Mails.mail_list.Exists(static letter => letter.mail_type == eMailType.FromOtherPlayer));
        // Taking what one letter holds frees one place, which the next letter fills again.
        await friend.Field.MailRewardList([friend.Mails.mail_list.First(static letter => letter.mail_type == eMailType.FromOtherPlayer).mail_uid]);
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Write());
        // Nothing is read in between, so the room for the next letter comes from the passing of
        // time alone.
        await service.Advance(TimeSpan.FromDays(31));
        Assert.Equal(eSERVER_ERROR.SUCCESS, await Write());
    });

    [Fact]
    public void Who_has_written_as_much_as_a_box_holds_still_gets_letters() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        using var friend = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Town);
        await friend.Enter(SmallWorld.Town);
        // The letters carry no gold, so the writer cannot run out of money. They fill the hero's
        // box and the friend's list of sent letters, and the latter must not count against what
        // the friend may receive.
        for (var i = 0; i < Mailbox.Room; i++) await friend.Field.SendMailCost("Hero a", "", "Tea?", eCostType.Gold, 0);
        var answer = await hero.Field.SendMailCost("Hero b", "", "Yes.", eCostType.Gold, 0);
        Assert.Equal(eSERVER_ERROR.SUCCESS, answer.ret__);
        var forgotten = (await hero.Field.DeleteMailHistoryUids([answer.outMailTables.mail_history[0].mail_uid])).outMailTables;
        // A deleted entry comes back as a row marked DELETE, by which a client knows what to
        // remove.
        Assert.Equal(eDirtyFlag.DELETE, Assert.Single(forgotten.mail_history).eflag);
    });

    [Fact]
    public void The_fullest_box_fits_into_a_message()
    {
        var box = MailTables.Create();
        // Letters from players with long texts go in until IsFull says no, and plain ones from the
        // service make up the rest. IsFull is asked before each letter is added, so exactly Room
        // long ones get in.
        for (var i = 0; i < 2 * Mailbox.MostShown; i++)
        {
            var letter = new t_mail { mail_uid = (ulong)i + 1, mail_type = eMailType.Event, expire_date = DateTime.UnixEpoch.AddDays(1) };
            if (!Mailbox.IsFull(box))
            {
                (letter.mail_type, letter.expire_date) = (eMailType.FromOtherPlayer, DateTime.UnixEpoch);
                (letter.sender_character_name, letter.title, letter.message) = ("가나다라마바사아자차카타", new string('등', 50), new string('대', 200));
            }
            box.mail_list.Add(letter);
        }
        var shown = Mailbox.Shown(box);
        // All long letters must be among those shown, so that the size below is measured on the
        // worst case.
        Assert.Equal((Mailbox.Room, Mailbox.MostShown), (shown.mail_list.Count(static letter => letter.message.Length > 0), shown.mail_list.Count));
        // The limit comes to 245,760 bytes. The lower bound of 1 rules out an empty result.
        Assert.InRange(Form.Of(shown).Length, 1, LongestMessage);
    }
}
